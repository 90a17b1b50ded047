/*
 * Holds the four requests of the deposit step: two that read the lists and the saved deposit, and
 * two that register the proof and save the fields. Each takes the application and the customer
 * header at the moment of the call. The writing ones answer with isAccepted, so their caller
 * learns whether to go on and not why it failed.
 */
import {listOf} from '@/trovik/core/requests/replies';
import type {SentDocument} from '@/trovik/onboarding/common/documents/sendPhotos';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {fetchSaved, isAccepted, runQuietly} from '@/trovik/onboarding/common/service/runRequest';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication, customerHeader} from '../application';
import type {Deposit} from './depositForm';

export type DepositLists = Record<'security' | 'payment', OptionRow[]>;

/**
 * Null means that the request did not end as accepted, and the step then has nothing to choose
 * from. An accepted reply gives an object even if staticData is null or one list is absent, so a
 * caller that needs a list has to look at that list itself.
 */
export async function getSecurityData(signal: AbortSignal): Promise<DepositLists | null> {
  const {end, value} = await runQuietly<{staticData: Partial<DepositLists> | null}>({
    endpoint: 'getSecurityData',
    headers: customerHeader(),
    signal,
  });
  if (end !== 'accepted') return null;
  return {security: listOf(value?.staticData?.security), payment: listOf(value?.staticData?.payment)};
}

export const getSecurityDepositData = (signal: AbortSignal) =>
  fetchSaved<Saved<Deposit>>({
    endpoint: 'getSecurityDepositData',
    id: currentApplication().appId,
    headers: customerHeader(),
    signal,
  });

/** Registers the uploaded proof. */
export const submitSecurityDetails = ({fileRequestId, fileName}: SentDocument) =>
  isAccepted({
    endpoint: 'saveDocStore',
    headers: customerHeader(),
    body: {
      appId: currentApplication().appId,
      docType: OnboardingConst.SECURITY_DEPOSIT,
      fileRequestId,
      fileName,
    },
    encrypted: true,
  });

/** Sends the fields that the security type hides, too. */
export const saveSecurityDetails = ({
  amount,
  senderName,
  txnId,
  paymentMode,
  securityType,
  waiverReason,
}: Deposit) =>
  isAccepted({
    endpoint: 'saveSecurityDetails',
    headers: customerHeader(),
    body: {
      appId: currentApplication().appId,
      amount,
      senderName,
      txnId,
      paymentMode,
      securityType,
      waiverReason,
    },
    encrypted: true,
  });
