interface PicturePart {
  uri: string;
  type: string;
  name: string;
}

/** A form of texts and pictures, in this order. */
export function toForm(parts: Record<string, string | PicturePart>): FormData {
  const form = new FormData();
  // The platform reads a file when it sends the form; the DOM's types don't know that.
  for (const [name, part] of Object.entries(parts)) form.append(name, part as unknown as Blob);
  return form;
}

/** The form in which a picture travels, by its local address. */
export const photoForm = (uri: string, type = 'image/jpg'): FormData =>
  toForm({file: {uri, type, name: 'image.jpg'}});
