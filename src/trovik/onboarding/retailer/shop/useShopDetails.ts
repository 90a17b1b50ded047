import {useRef, useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import type {LoaderSwitch} from '@/trovik/core/overlays/loaderFor';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {uploadShopDetailDoc} from '@/trovik/onboarding/common/application/applicationRequests';
import type {SentDocument} from '@/trovik/onboarding/common/documents/sendPhotos';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {awaitState, checkState} from '../awaitState';
import {waits} from '../waits';
import {checkPhotos, type PhotoVerdict} from './checkPhotos';
import {openSummary, useShopAddress} from './useShopAddress';
import {useShopPhotos} from './useShopPhotos';

const register = ({fileRequestId, reply}: SentDocument) =>
  uploadShopDetailDoc({
    appType: 'RET',
    docType: MessageConst.DOC_TYPE_PHOTO_VALUE,
    fileRequestId,
    shopPhotoInternalResponseModel: reply.shopPhotoResponseModel,
  });

export function useShopDetails() {
  const work = useStepWork();
  const address = useShopAddress();
  const photos = useShopPhotos();
  const isAutomated = useAppState('verificationMode') === 'SHOP_PHOTO_AUTOMATED_VERIFICATION';
  const [isRingShown, setRingShown] = useState(false);
  const [verdict, setVerdict] = useState<PhotoVerdict>();
  const hasCountedDown = useRef(false);
  /** The shop with its photos that the bank has accepted last, unless it has rejected these photos. */
  const accepted = useRef<string>(undefined);
  /**
   * Each one whose save has got no answer since. If the bank can only have the present one, the application's state tells
   * whether it was saved. A repetition may count as another attempt.
   */
  const unanswered = useRef<string[]>([]);

  async function checkAutomatically(stay: AbortSignal, loader: LoaderSwitch) {
    // The ring covers the screen in the loader's place.
    setRingShown(true);
    loader.hide();
    const found = await checkPhotos({
      repeats: !hasCountedDown.current,
      onTimeUp() {
        hasCountedDown.current = true;
        setRingShown(false);
        loader.show();
      },
      signal: stay,
    });
    setRingShown(false);
    return found;
  }

  async function submit(
    sent: SentDocument,
    stay: AbortSignal,
    loader: LoaderSwitch,
  ): Promise<PhotoVerdict | undefined> {
    const entry = JSON.stringify([address.form.values(), sent.fileRequestId]);
    const atTheBank = [accepted.current ?? entry, ...unanswered.current];
    if (unanswered.current.length > 0 && atTheBank.every(one => one === entry)) {
      const {end, reached} = await checkState(waits.shop, stay);
      if (reached) return {status: 'SAVED'};
      if (end !== 'undecided') return undefined;
    }
    if (!(await register(sent))) return undefined;
    const {end} = await address.save(stay);
    if (end === 'lost' || end === 'stopped') unanswered.current.push(entry);
    if (end !== 'accepted') return undefined;
    accepted.current = entry;
    unanswered.current = [];
    if (isAutomated) {
      const found = await checkAutomatically(stay, loader);
      if (found?.status === 'FAILED') accepted.current = undefined;
      if (found?.status !== 'PENDING') return found;
      dispatch.saveVerificationMode('MANUAL');
      loader.show();
    }
    return (await awaitState(waits.shop, stay)).reached && {status: 'SAVED'};
  }

  const proceed = useSingleRun(async () => {
    const {sent} = photos;
    if (!address.passes()) return;
    if (!sent) return onErrorHandler({message2: OnboardingConst.UPLOAD_STORE_PICTURE});
    const found = await work((stay, loader) => submit(sent, stay, loader));
    if (found?.status === 'SAVED') openSummary();
    else setVerdict(found);
  });

  /** Returns a handler that closes the verdict's popup, and then calls `then`. */
  const closeThen = (then?: () => void) => () => {
    setVerdict(undefined);
    then?.();
  };

  return {form: address.form, photos, isRingShown, verdict, closeThen, proceed};
}
