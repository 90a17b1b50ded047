/** The size of a local file in bytes; rejects when it can't be read. */
export function fileSize(uri: string): Promise<number> {
  return new Promise((resolve, reject) => {
    // Not `fetch`: it refuses the status 0 that a file is read with.
    const reader = new XMLHttpRequest();
    reader.responseType = 'blob';
    reader.onload = () => {
      const file = reader.response as Blob & {close?(): void};
      resolve(file.size);
      file.close?.();
    };
    reader.onerror = () => reject(new Error('The file cannot be read'));
    reader.open('GET', uri.startsWith('/') ? `file://${uri}` : uri);
    reader.send();
  });
}
