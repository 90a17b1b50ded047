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
  /** Every version of the shop, with its photos, that the bank may have. It keeps none whose photos it has rejected. */
  const atTheBank = useRef<string[]>([]);
  /** Whether a save has got no answer since the last one that was accepted. */
  const isInDoubt = useRef(false);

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
    const version = JSON.stringify([address.form.values(), sent.fileRequestId]);
    // The application's state tells whether a shop was saved, but not which. Another save may count as another attempt.
    if (isInDoubt.current && atTheBank.current.every(one => one === version)) {
      const {end, reached} = await checkState(waits.shop, stay);
      if (reached) return {status: 'SAVED'};
      if (end !== 'undecided') return undefined;
    }
    if (!(await register(sent))) return undefined;
    const {end} = await address.save(stay);
    if (end === 'lost' || end === 'stopped') {
      atTheBank.current.push(version);
      isInDoubt.current = true;
    }
    if (end !== 'accepted') return undefined;
    atTheBank.current = [version];
    isInDoubt.current = false;
    if (isAutomated) {
      const found = await checkAutomatically(stay, loader);
      if (found?.status === 'FAILED') atTheBank.current = [];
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
