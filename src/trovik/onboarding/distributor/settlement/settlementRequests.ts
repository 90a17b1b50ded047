import type {Saved} from '@/trovik/onboarding/common/form/form';
import {fetchSaved, runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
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

/** The step itself tells the user of a refusal. */
export const submitSettlementDetails = ({accountType, accountName, accountNumber, ifsCode}: Account) =>
  runRequest({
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
    onRefusal: 'silence',
    onNoReply: OnboardingConst.SOMETHING_WENT_WRONG,
  });
