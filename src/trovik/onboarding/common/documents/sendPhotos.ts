import {convertPicturesToPdf} from '@/host/ImageToPdfModule';
import {currentSession, watchCustomer} from '@/trovik/core/session';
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
 * Puts the photos into one PDF, uploads and registers it. Returns nothing after a failure, of which the user has been
 * told. It also stops once `signal` has ended, or if the customer has changed meanwhile: the photos would get into
 * another application.
 */
export async function sendPhotos(
  paths: readonly string[],
  {customerId, fileNameMiddle, upload, register}: UploadRules,
  signal?: AbortSignal,
): Promise<SentDocument | undefined> {
  const session = currentSession();
  const hasCustomerChanged = watchCustomer();
  const isOver = () => session.isOver || !!signal?.aborted || hasCustomerChanged();
  const fileName = `${customerId}${fileNameMiddle}${Date.now()}`;
  const path = await convertPicturesToPdf(paths, fileName).catch(() => undefined);
  if (isOver()) return undefined;
  if (!path) return showSomethingWentWrong();

  const reply = await upload({path, name: `${fileName}.pdf`});
  if (!reply || isOver()) return undefined;
  if (!reply.fileRequestId) return showSomethingWentWrong();

  const document = {fileRequestId: reply.fileRequestId, fileName, path, reply};
  const isRegistered = !register || (await register(document));
  return isRegistered && !isOver() ? document : undefined;
}
