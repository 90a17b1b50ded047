/*
 * Reads and saves the settlement account of the open application, whose id and headers are taken
 * anew at each call.
 */
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {fetchSaved, runQuietly} from '@/trovik/onboarding/common/service/runRequest';
import {currentApplication, customerHeader} from '../application';
import type {Account} from './settlementForm';

export const getSettlementDetails = (signal: AbortSignal) =>
  fetchSaved<{settlementAccountData: Saved<Account> | null}>({
    endpoint: 'getSettlementDetails',
    id: currentApplication().appId,
    headers: customerHeader(),
    signal,
  });

/**
 * Sends the one number twice. The form's own re-entry value is left out, so `settlementChecks`
 * must have compared the two before.
 */
export const submitSettlementDetails = ({accountType, accountName, accountNumber, ifsCode}: Account) =>
  runQuietly({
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
