import {showToast} from '@/device/toast';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {ImagePickerHandler} from '@/trovik/core/phone/ImagePickerHandler';
import {sendPhotos} from '@/trovik/onboarding/common/documents/sendPhotos';
import {uploadDocumentFile} from '@/trovik/onboarding/common/documents/uploadRequests';
import {useForm} from '@/trovik/onboarding/common/form/form';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {currentApplication} from '../application';
import {stepAfter} from '../stepRouting';
import {
  cardsAfterReload,
  type DocumentCard,
  failedCheckOf,
  isEditable,
  isUploaded,
  MOST_PHOTOS,
  needsType,
  newCard,
  slotOf,
} from './documentCards';
import {
  deleteDocument,
  getDocumentData,
  getDocuments,
  type ListRules,
  registerDocument,
  validateDocuments,
} from './documentRequests';

interface Documents {
  /** All document types of the server, those that have a document included. */
  types: OptionRow[] | null;
  isStoreRead: true;
}

export type DocumentStep = ReturnType<typeof useDocumentUpload>;

export function useDocumentUpload() {
  const work = useStepWork();
  const form = useForm<{cards: readonly DocumentCard[]}>({cards: [newCard()]});

  const change = ({key}: DocumentCard, fields: Partial<DocumentCard>) =>
    form.edit({
      cards: form
        .values()
        .cards.map(card => (card.key === key ? {...card, unansweredFileId: undefined, ...fields} : card)),
    });

  const takeOut = ({key}: DocumentCard) =>
    form.edit({cards: form.values().cards.filter(card => card.key !== key)});

  async function readStore(rules?: ListRules) {
    const {end, documents} = await getDocuments(rules);
    if (end === 'accepted') form.edit({cards: cardsAfterReload(form.values().cards, documents)});
    return end;
  }

  const {data, keep, loadMissing} = useStepData<Documents>(async need => {
    await need(['types'], async stay => ({types: await getDocumentData(stay)}));
    await need(['isStoreRead'], async stay => {
      const end = await readStore({signal: stay});
      return end === 'accepted' || end === 'refused' ? {isStoreRead: true} : undefined;
    });
  });

  const takePhoto = useSingleRun(async (card: DocumentCard) => {
    if (card.imagesList.length >= MOST_PHOTOS) return showToast(text.LIMIT_EXCEEDED);
    const {path} = await ImagePickerHandler();
    if (path) change(card, {imagesList: [...card.imagesList, path]});
  });

  /** Whether the card can be uploaded. If not, it shows what is missing. */
  function isComplete(card: DocumentCard): boolean {
    const [field, , message = ''] = failedCheckOf(card) ?? [];
    if (field) form.fail(slotOf(card, field), message);
    return !field;
  }

  /** Reads the store, and returns whether it lacks a card whose registration got no answer. */
  async function isMissing({key}: DocumentCard): Promise<boolean> {
    if ((await readStore({tellsRefusal: true})) !== 'accepted') return false;
    const card = form.values().cards.find(other => other.key === key);
    return !!card && isEditable(card) && isComplete(card);
  }

  async function send(card: DocumentCard) {
    if (card.unansweredFileId && !(await isMissing(card))) return;
    const file = await sendPhotos(card.imagesList, {
      customerId: currentApplication().customerId,
      fileNameMiddle: `_${card.docType}_`,
      upload: uploadDocumentFile,
    });
    if (!file) return;
    const registration = await registerDocument(card, file);
    if (registration.end === 'accepted') {
      change(card, {imagesList: [], isRegistered: true});
      await readStore();
    } else if (registration.end === 'lost') {
      change(card, {unansweredFileId: file.fileRequestId});
      onErrorHandler({message2: registration.message});
    } else if (registration.message && (await readStore()) !== 'stopped') {
      // Shown after the list was read: the popup switches the loader off, and one about the list would replace it.
      onErrorHandler({message2: registration.message});
    }
  }

  const upload = useSingleRun(async (card: DocumentCard) => {
    if (isComplete(card)) await work(() => send(card));
  });

  const remove = useSingleRun(async (card: DocumentCard) => {
    const {stored} = card;
    if (!stored) return takeOut(card);
    await work(async stay => {
      if (!(await deleteDocument(stored.docId))) return;
      takeOut(card);
      const types = await getDocumentData(stay);
      if (types?.length) keep({types});
      await readStore({signal: stay});
    });
  });

  const add = () => form.fill({cards: [...form.values().cards, newCard()]});

  const proceed = useSingleRun(async () => {
    const {cards} = form.values();
    if (cards.some(needsType) && (await loadMissing())) return;
    if (!cards.every(isUploaded)) return showToast(text.UPLOAD_DOC);
    if (cards.length === 0) return showToast(text.UPLOAD_2_DOC);
    if (await work(validateDocuments)) {
      openRoute(stepAfter('document') ?? 'Summary', {fromScreen: 'DocumentUpload'});
    }
  });

  return {form, types: data.types ?? [], change, takePhoto, upload, remove, add, proceed};
}
