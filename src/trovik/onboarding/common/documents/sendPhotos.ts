import {convertPicturesToPdf} from '@/host/ImageToPdfModule';
import {currentSession} from '@/trovik/core/session';
import {showSomethingWentWrong} from '../service/runRequest';
import type {PdfFile, UploadReply} from './uploadRequests';

export interface SentDocument {
  fileRequestId: string;
  /** Without extension, as the document store wants it. */
  fileName: string;
  /** Where the PDF is on the phone. */
  path: string;
  reply: UploadReply;
}

export interface UploadRules {
  /** The file's name is `customerId`, then `fileNameMiddle` (such as "_SHOP_PHOTO_"), then the time. */
  customerId: string;
  fileNameMiddle: string;
  /** `upload` and `register` tell the user of their own failures. */
  upload: (file: PdfFile) => Promise<UploadReply | undefined>;
  register?: (document: SentDocument) => Promise<boolean>;
}

/**
 * Puts the photos into one PDF, uploads and registers it. Gives nothing after a failure; the user has then been told.
 */
export async function sendPhotos(
  paths: readonly string[],
  {customerId, fileNameMiddle, upload, register}: UploadRules,
): Promise<SentDocument | undefined> {
  const session = currentSession();
  const fileName = `${customerId}${fileNameMiddle}${Date.now()}`;
  const path = await convertPicturesToPdf(paths, fileName).catch(() => undefined);
  if (session.isOver) return undefined;
  if (!path) return showSomethingWentWrong();

  const reply = await upload({path, name: `${fileName}.pdf`});
  if (!reply) return undefined;
  if (!reply.fileRequestId) return showSomethingWentWrong();

  const document = {fileRequestId: reply.fileRequestId, fileName, path, reply};
  return !register || (await register(document)) ? document : undefined;
}
