/*
 * Looks up the customer's number in the vault, with repeated reads after a refusal, and turns the
 * outcome into either a number or a failure to show. Until the lookup has ended, the hook gives an
 * empty object, so callers must expect both fields to be missing.
 */
import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {poll} from '@/shared/requests/poll';
import {failureFromContent} from '../common/content/failureFromContent';
import {getAadhaarVault} from '../common/service/getAadhaarVault';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import type {Failure} from '../common/widgets/ErrorLines';
import type {CaptureKind} from './captureKinds';

interface Lookup {
  number?: string;
  failure?: Failure;
}

function lookUp({vault, errorGroup}: CaptureKind, stay: AbortSignal) {
  const failed = (code: string): Lookup => ({
    failure: failureFromContent(errorGroup, Cont.aadhaarNumberError, code),
  });
  return poll({
    read: () => getAadhaarVault(vault.events),
    decide({end, uid}) {
      // No decision means that the vault is read again, at once and up to the limit.
      if (end === 'refused') return undefined;
      return uid ? {number: uid} : failed(vault.lost);
    },
    pause: () => 0,
    limit: 1 + Cont.AADHAR_VAULT_RETRIAL,
    giveUp: () => failed(vault.refused),
    signal: stay,
  });
}

/**
 * Fetches the customer's Aadhaar number or VID when the screen opens. It is kept only in the screen, not in the store.
 */
export function useAadhaarNumber(kind: CaptureKind): Lookup {
  const {run} = useStep();
  const [lookup, setLookup] = useState<Lookup>();
  // The signal ends the reading when the step is left.
  useOnFirstShow(async () => setLookup(await run(stay => lookUp(kind, stay))));
  return lookup ?? {};
}
