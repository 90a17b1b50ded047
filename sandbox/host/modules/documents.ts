// Photos joined into a PDF.

export const documents = {
  'ImageToPdfModule.convertPicturesToPdf': (_paths: string, name: string) => `/documents/${name}.pdf`,
};
