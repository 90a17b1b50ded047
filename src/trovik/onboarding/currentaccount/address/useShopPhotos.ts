import {useRef, useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {ImagePickerHandlerCa} from '@/trovik/core/phone/ImagePickerHandler';
import {getLatLong} from '@/trovik/core/phone/positions';
import {useAppState} from '@/trovik/core/state/store';
import {openFailure} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {type PhotoAttempt, type Side, verifyShopPhoto} from './addressRequests';
import {photoRefusal} from './photoRefusal';

/** The number of the last attempt, counted from 0. */
const LAST_ATTEMPT = {soleProp: 3, individual: 2};

const noPhotos = {front: '', inside: ''};

export type ShopPhotos = ReturnType<typeof useShopPhotos>;

/**
 * The two photos of the shop. A sole proprietor whose photos keep failing goes on as an individual, with new attempts.
 */
export function useShopPhotos(startsAsSoleProp: boolean, shopName: string) {
  const {caIndividualFlag, caIndividualValidateFlag} = useAppState('caOnbFlowFlags');
  const timeInFront = useTimeInFront();
  const [paths, setPaths] = useState(noPhotos);
  const [isTouched, setTouched] = useState(false);
  const [stage, setStage] = useState<'collecting' | 'verifying' | 'verified'>('collecting');
  const [attemptNo, setAttemptNo] = useState(0);
  const [hasFallenBack, setFallenBack] = useState(false);
  const [hint, setHint] = useState<string>();
  const [refusal, setRefusal] = useState<string>();
  const positions = useRef<PhotoAttempt['positions']>({});

  const isSoleProp = startsAsSoleProp && !hasFallenBack;
  const needsVerification = isSoleProp || caIndividualValidateFlag;
  const hasBoth = !!paths.front && !!paths.inside;

  function changePhotos(changed: Partial<typeof paths>) {
    setPaths(both => ({...both, ...changed}));
    setTouched(true);
  }

  async function locate(side: Side, stay: AbortSignal) {
    const position = await getLatLong(stay);
    if (position) positions.current[side] = position;
  }

  const take = useSingleRun(async (side: Side) => {
    const stay = timeInFront();
    setHint(undefined);
    const {path} = await ImagePickerHandlerCa();
    if (!path || stay.aborted) return;
    void locate(side, stay);
    changePhotos({[side]: path});
  });

  const onValidateImages = useSingleRun(async () => {
    if (!hasBoth) return setHint(Cont.UPLOAD_ALL_IMAGES);
    const stay = timeInFront();
    const attempt = {
      shopName,
      isSoleProp,
      needsVerification,
      number: attemptNo,
      positions: positions.current,
    };
    setStage('verifying');
    const front = await verifyShopPhoto('front', paths.front, attempt);
    const inside =
      front.end === 'accepted' && !stay.aborted
        ? await verifyShopPhoto('inside', paths.inside, attempt)
        : undefined;
    if (inside?.end === 'accepted') {
      setHint(undefined);
      return setStage('verified');
    }
    setStage('collecting');
    if (stay.aborted) return;
    if (!isSoleProp && attemptNo >= LAST_ATTEMPT.individual) openFailure(Err.FE_205);
    else setRefusal(photoRefusal(inside?.meta?.code));
  });

  /** Closes the message of a refusal, and only now counts the attempt. */
  function acknowledge() {
    changePhotos(noPhotos);
    setHint(undefined);
    setRefusal(undefined);
    if (attemptNo < LAST_ATTEMPT.soleProp) return setAttemptNo(attemptNo + 1);
    setFallenBack(true);
    setAttemptNo(0);
    if (!caIndividualFlag) openFailure(Cont.solePropJourneyEnd);
  }

  return {
    paths,
    stage,
    hint,
    refusal,
    hasFallenBack,
    needsVerification,
    // Before the first photo the button takes a press too, and then says what is missing.
    maySend: stage === 'collecting' && (hasBoth || !isTouched),
    blocksStep: isSoleProp && stage !== 'verified',
    take,
    remove: (side: Side) => changePhotos({[side]: ''}),
    onValidateImages,
    acknowledge,

    check(): boolean {
      if (stage !== 'verified') setHint(needsVerification ? Cont.VERIFY_ALL_IMAGES : Cont.UPLOAD_ALL_IMAGES);
      return stage === 'verified';
    },
  };
}
