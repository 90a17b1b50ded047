import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {fetchSaved, runQuietly} from '@/trovik/onboarding/common/service/runRequest';
import {currentApplication, customerHeader} from '../application';
import type {Account} from './settlementForm';

export const getSettlementDetails = (signal: AbortSignal) =>
  fetchSaved<{settlementAccountData: Saved<Account> | null}>({
    endpoint: 'getSettlementDetails',
    id: currentApplication().appId,
    headers: customerHeader(),
    onNoReply: '',
    signal,
  });

/** Tells the user of a lost reply only: the step itself offers to skip a refused account. */
export async function submitSettlementDetails({accountType, accountName, accountNumber, ifsCode}: Account) {
  const outcome = await runQuietly({
    endpoint: 'saveSettlementDetails',
    headers: customerHeader(),
    body: {
      appId: currentApplication().appId,
      settlementAccountData: {
        accountType,
        accountName,
        accountNumber,
        reEnterAccountNumber: accountNumber,
        ifsCode,
      },
    },
    encrypted: true,
  });
  if (outcome.end === 'lost') onErrorHandler({message2: outcome.message});
  return outcome;
}
