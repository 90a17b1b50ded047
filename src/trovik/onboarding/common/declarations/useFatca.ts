import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {getAddress} from '@/trovik/core/phone/positions';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {refreshServicePosition} from '../service/servicePosition';
import {type DeclarationsFlow, everyAnswered, useDeclarations} from './useDeclarations';

export interface FatcaFlow extends DeclarationsFlow {
  /** The codes of the two groups: tax residence, and the customer's own declarations. */
  groups: {crs: string; customer: string};
  /** Called when the declarations have come. Nothing waits for it: without a name, the line stays empty. */
  getApplicantName: (stay: AbortSignal) => Promise<string | null | undefined>;
  /** Adds a tick box: the applicant agrees to sign in the next step. It must be ticked, but isn't saved. */
  asksToSign?: boolean;
}

export function useFatca({groups, read, getApplicantName, asksToSign, ...flow}: FatcaFlow) {
  const inFront = useTimeInFront();
  const [name, setName] = useState('');
  const [place, setPlace] = useState('');
  const [agreesToSign, setAgreesToSign] = useState(false);

  const declarations = useDeclarations({
    ...flow,
    groups: [groups.crs, groups.customer],
    numberedKinds: ['radioBtn', 'checkbox'],
    checks: [
      everyAnswered,
      [(row, group) => group === groups.crs && !!row.consentValue, text.CONSENT_SHOULD_NOT_BE_TRUE],
    ],
    async read() {
      const stay = inFront();
      const arrived = await read();
      if (arrived) void getApplicantName(stay).then(found => found && setName(found));
      return arrived;
    },
    mayProceed() {
      const isMissing = asksToSign && !agreesToSign;
      if (isMissing) onErrorHandler({message2: text.PLEASE_PROVIDE_CONSENT});
      return !isMissing;
    },
  });

  useOnFirstShow(async () => {
    const position = await refreshServicePosition(inFront());
    if (position) setPlace((await getAddress(position.latitude, position.longitude)).city ?? '');
  });

  return {...declarations, name, place, agreesToSign, setAgreesToSign};
}
