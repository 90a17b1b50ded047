// Payload encryption, credentials and the portal's pages.
import {toBase64} from '../toBase64';

/**
 * Entries are fixed answers or functions of a call's arguments. The retailer host takes its
 * aesGcmEncrypt from the gcmEncrypt here, so a change to that one reaches both.
 */
export const kestrova = {
  'kestrova.gcmEncrypt': (text: string) => ({data: toBase64(text), key: 'sandbox'}),
  'kestrova.setEncryptionKey': true,
  'kestrova.getPromoterKeys': {
    PROMOTER_USERNAME: 'sandbox-promoter',
    PROMOTER_PASSWORD: 'sandbox',
    FSE_USERNAME: 'sandbox-fse',
    FSE_PASSWORD: 'sandbox',
    DOC_USERNAME: 'sandbox-documents',
    DOC_PASSWORD: 'sandbox',
  },
  'kestrova.generateUUID': () => crypto.randomUUID(),
  'kestrova.openTrovikWebView': undefined,
};
