// The cards of the document step: what each allows, and what becomes of it when the document store is read again.
import {isEmpty} from '@/trovik/core/validators';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {
  DOC_APPROVED_STATE,
  DOC_CREATED_STATE,
  DOC_PENDING_STATE,
  DOC_REJECTED_STATE,
  type DocStoreRecord,
} from './DocStoreRecord';

export interface DocumentCard {
  key: string;
  /** The document in the store. Missing on a new card. */
  stored?: DocStoreRecord;
  docType: string;
  docNumber: string;
  imagesList: readonly string[];
  /** The store has accepted the card since the step was opened. Its list may not show that yet. */
  isRegistered: boolean;
  /**
   * Id of a file whose registration got no answer: the store may have it all the same. Removed when the card is
   * changed.
   */
  unansweredFileId?: string;
}

export const MOST_PHOTOS = 10;

let cardsMade = 0;

export function newCard(): DocumentCard {
  cardsMade += 1;
  return {key: `new ${cardsMade}`, docType: '', docNumber: '', imagesList: [], isRegistered: false};
}

const hasStatus = ({stored}: DocumentCard, ...statuses: string[]) =>
  !!stored && statuses.includes(String(stored.docStatus));

export const isApproved = (card: DocumentCard) => hasStatus(card, DOC_APPROVED_STATE);

/**
 * A new card can't be edited once it is registered: it has no id until the store is read, so it would be registered a
 * second time.
 */
export const isEditable = (card: DocumentCard) =>
  card.stored ? !card.stored.docStatus || hasStatus(card, DOC_REJECTED_STATE) : !card.isRegistered;

export const isUploaded = (card: DocumentCard) => card.isRegistered || !isEditable(card);

export const mayDelete = (card: DocumentCard, cardCount: number) =>
  card.stored ? !hasStatus(card, DOC_PENDING_STATE, DOC_APPROVED_STATE) : !card.isRegistered && cardCount > 1;

const isTaken = (docType: unknown, cards: readonly DocumentCard[]) =>
  cards.some(
    card =>
      card.docType === docType && hasStatus(card, DOC_CREATED_STATE, DOC_PENDING_STATE, DOC_APPROVED_STATE),
  );

export const typesLeft = (types: readonly OptionRow[], cards: readonly DocumentCard[]) =>
  types.filter(({option}) => !isTaken(option, cards));

/** The card of a stored document. If that is still rejected, what the user has entered on its card stays. */
function storedCard(stored: DocStoreRecord, current: readonly DocumentCard[]): DocumentCard {
  const card = {
    key: `stored ${stored.docId}`,
    stored,
    docType: stored.docType,
    docNumber: String(stored.docNumber ?? ''),
    imagesList: [],
    isRegistered: false,
  };
  const former = current.find(({key}) => key === card.key);
  return former && isEditable(card) ? {...former, stored} : card;
}

export const needsType = ({docType}: DocumentCard) => isEmpty(docType);

const isDraft = ({stored, isRegistered, docType, docNumber, imagesList}: DocumentCard) =>
  !stored && !isRegistered && !!(docType || docNumber || imagesList.length);

const hasArrived = ({unansweredFileId}: DocumentCard, documents: readonly DocStoreRecord[]) =>
  !!unansweredFileId &&
  documents.some(({docAuxiliaryInfo}) => docAuxiliaryInfo?.FILE_DETAILS?.fileRequestId === unansweredFileId);

/** The cards of the store's documents, then the drafts; a new card if there are none. */
export function cardsAfterReload(
  current: readonly DocumentCard[],
  documents: readonly DocStoreRecord[],
): DocumentCard[] {
  const stored = documents.map(document => storedCard(document, current));
  const drafts = current
    .filter(card => isDraft(card) && !hasArrived(card, documents))
    .map(card => (isTaken(card.docType, stored) ? {...card, docType: ''} : card));
  return stored.length + drafts.length > 0 ? [...stored, ...drafts] : [newCard()];
}

const unnumbered: string[] = [
  text.KEY_CA_LETTER,
  text.KEY_SALES_ITR,
  text.KEY_ITR_RETURN,
  text.KEY_UTILITY_BILL,
  text.KEY_CONTACT_POINT_VER_REPORT,
];

type CardField = 'docType' | 'docNumber' | 'imagesList';

const checks: [field: CardField, fails: (card: DocumentCard) => boolean, message: string][] = [
  ['docType', needsType, text.PLEASE_SELECT_DOCUMENT_NAME],
  [
    'docNumber',
    ({docType, docNumber}) => !unnumbered.includes(docType) && isEmpty(docNumber),
    text.PLEASE_ENTER_DOCUMENT_NO,
  ],
  ['imagesList', ({imagesList}) => imagesList.length === 0, text.PLEASE_ADD_PROOFS],
];

/** The first check that the card fails. Until it passes, the card can't be uploaded. */
export const failedCheckOf = (card: DocumentCard) => checks.find(([, fails]) => fails(card));

/** The place in the form where an error of this card and field shows. */
export const slotOf = ({key}: DocumentCard, field: CardField) => `${field} of ${key}`;
