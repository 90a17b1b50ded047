/** Returns the size of a local file in bytes. Rejects if it can't be read. */
export function fileSize(uri: string): Promise<number> {
  return new Promise((resolve, reject) => {
    // `fetch` can't be used: reading a file ends with status 0, which it rejects.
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
