/*
 * Fits the step's consents to the customer by naming the types that withoutConsents has to drop.
 * The result depends only on the arguments, so a caller can work it out anew once a reply names an
 * account.
 */
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {withoutConsents} from '../common/consents/withoutConsents';
import {existingAccountKind} from '../common/existingAccountKind';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import type {CustomerReply} from './profileRequests';

/**
 * The step's consents, without those to close something that the customer doesn't have. `accountReply` is the reply
 * that named an existing account.
 */
export function profileConsents(
  all: readonly ConsentRecord[],
  isMerchantMismatched: boolean,
  accountReply?: CustomerReply,
) {
  const {accType, eligibilityResponse} = accountReply?.data ?? {};
  const isSavings = existingAccountKind(accType) === 'savings';
  const isWallet = existingAccountKind(accType) === 'wallet';
  // An account of neither kind keeps the merchant consent even without a mismatch. The
  // accountReply test stops a customer with no named account from counting as such a case.
  const isUnknownKind = !!accountReply && !isSavings && !isWallet;
  const hasRewards = eligibilityResponse?.isSbaWithRewardsAssociation === true;
  // For a savings account with rewards, the plain savings and the wallet consents are dropped and
  // the rewards one stays.
  return withoutConsents(
    all,
    !isMerchantMismatched && !isUnknownKind && Cont.Mer_close_Consent_Type,
    !isWallet && Cont.Wallet_ConsentType,
    (!isSavings || hasRewards) && Cont.SBA_ConsentType,
    !hasRewards && Cont.SBA_Rewards_Close_ConsentType,
    accountReply?.meta?.code !== Err.E_8177 && Cont.DORI_CLOSURE_CONSENT,
  );
}
