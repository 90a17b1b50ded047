interface PicturePart {
  uri: string;
  type: string;
  name: string;
}

/** Makes a form of texts and pictures, in this order. */
export function toForm(parts: Record<string, string | PicturePart>): FormData {
  const form = new FormData();
  // The platform reads the file of such a record when it sends the form. The DOM's types don't know that.
  for (const [name, part] of Object.entries(parts)) form.append(name, part as unknown as Blob);
  return form;
}

/** Makes the form in which one picture is sent. `uri` is its local address. */
export const photoForm = (uri: string, type = 'image/jpg'): FormData =>
  toForm({file: {uri, type, name: 'image.jpg'}});
