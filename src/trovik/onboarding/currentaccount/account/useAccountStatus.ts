import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {poll} from '@/shared/requests/poll';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {type ExistingAccountKind, existingAccountKind} from '../common/existingAccountKind';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {useWait} from '../common/waiting/useWait';
import type {AccountOutcome} from './accountOutcomes';
import {callGetAppState, getCustProfile} from './accountRequests';

type Kind = 'success' | 'sbaWalletFailure' | 'accountCreationFailure' | 'failure';

const closureFailures: unknown[] = [Err.CODE_4014, Err.CODE_4015];
const creationFailures: unknown[] = [Err.CODE_3018, Err.CODE_3019, Err.CODE_3020, Err.CODE_3021];

const outcomes: Record<Kind, Record<ExistingAccountKind, AccountOutcome | null>> = {
  success: {savings: Cont.success, wallet: Cont.success, none: Cont.success},
  sbaWalletFailure: {savings: Cont.SBA_FAILURE, wallet: Cont.WALLET_FAILURE, none: null},
  accountCreationFailure: {
    savings: Cont.CA_SBA_FAILURE,
    wallet: Cont.CA_WALLET_FAILURE,
    none: Cont.CA_FAILURE,
  },
  failure: {savings: null, wallet: null, none: null},
};

/** Waits until the account is created or refused, then opens the outcome. Returns the countdown for the ring. */
export function useAccountStatus() {
  const oldAccount = existingAccountKind(useAppState('existingAccountDetails'));
  const {life, loader, end, isOver} = useWait();

  async function getStatus() {
    const appState = await callGetAppState();
    return {appState, hasProfile: !life.aborted && (await getCustProfile())};
  }

  useOnFirstShow(async () => {
    const kind = await poll({
      signal: life,
      firstPause: Cont.time_interval_15000,
      read: getStatus,
      decide({appState, hasProfile}): Kind | undefined {
        if (appState === Err.CODE_3017 || hasProfile) return Cont.success;
        return closureFailures.includes(appState) ? Cont.sbaWalletFailure : undefined;
      },
      limit: Cont.maxRetryLimit9 + 1,
      pause: () => Cont.time_interval_15000,
      // A failed creation may still turn into an account, so it counts only at the last poll.
      giveUp: ({appState}) =>
        creationFailures.includes(appState) ? Cont.accountCreationFailure : Cont.failure,
    });
    if (kind && end()) {
      openRoute('SuccessScreen', {fromScreen: 'AccountStatusScreen', status: outcomes[kind][oldAccount]});
    }
  });

  return {seconds: Cont.time_150_sec, isRunning: !isOver, onEnd: loader.show};
}
