// The supporting documents of a distributor's application.
import type {DocStoreRecord} from '@/trovik/onboarding/distributor/documents/DocStoreRecord';

/**
 * The options are the same codes that storedDocument takes as docType. That parameter is a plain
 * string, so a code that isn't in this list would go unnoticed.
 */
export const documentTypes = [
  {value: 'Utility bill', option: 'UTILITY_BILL'},
  {value: 'Trade licence', option: 'TRADE_LICENCE'},
  {value: 'GST certificate', option: 'GST_CERTIFICATE'},
  {value: 'Shop and establishment certificate', option: 'SHOP_ESTABLISHMENT'},
  {value: "Chartered accountant's letter", option: 'CA_LETTER'},
  {value: 'Contact point verification report', option: 'CONTACT_POINT_VER_REPORT'},
];

/**
 * The type also makes the ids, so two documents of one type need a docId of their own. The own
 * fields come last and replace whole values: a new docAuxiliaryInfo drops the file details.
 */
export const storedDocument = (docType: string, own: Partial<DocStoreRecord> = {}): DocStoreRecord => ({
  docId: `document-${docType}`,
  docStatus: '5001',
  docType,
  docNumber: '',
  createdAt: '2026-03-05T14:07:00',
  docAuxiliaryInfo: {
    FILE_DETAILS: {
      fileRequestId: `file-${docType}`,
      fileURL: `https://files.trovik.example/dist/${docType}.pdf`,
    },
  },
  ...own,
});

/**
 * The order matters: upToDocuments takes the first two, and the rejected one has to stay behind
 * them.
 */
export const reviewedDocuments = [
  storedDocument('UTILITY_BILL', {docStatus: '5004'}),
  storedDocument('GST_CERTIFICATE', {docStatus: '5003', docNumber: '07ABCPE1234F1Z5'}),
  storedDocument('TRADE_LICENCE', {
    docStatus: '5005',
    docNumber: 'TL-2019-4471',
    reason: 'The licence has expired. Please send the renewed one.',
  }),
];
