/** Lets a form take a file by its address, as on a phone. A sample picture's address contains the whole picture. */
export function acceptFiles(): void {
  const {append} = FormData.prototype;
  FormData.prototype.append = function (this: FormData, name: string, value: unknown) {
    append.call(this, name, isAddress(value) ? toFile(value) : (value as Blob));
  };
}

interface FileAddress {
  uri: string;
  name?: string;
  type?: string;
}

const isAddress = (value: unknown): value is FileAddress =>
  typeof value === 'object' && value !== null && 'uri' in value;

function toFile({uri, name = 'file', type}: FileAddress): File {
  const [, data = ''] = uri.split(';base64,');
  return new File([Uint8Array.from(atob(data), letter => letter.charCodeAt(0))], name, {type});
}
