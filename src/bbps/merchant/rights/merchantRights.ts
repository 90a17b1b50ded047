// How a merchant gets the right to take bill payments.

import {bodyOf, outcomeOf} from '@/bbps/common/requests/outcome';
import {
  type AgentProfile,
  agentIdOf,
  missingItems,
  type ProfileReply,
  profileData,
  profileIn,
  type RequiredItems,
  toRightsRequest,
} from '@/bbps/common/rights/agentProfile';
import {
  type AgentStatus,
  agentStatusIn,
  type OnboardingState,
  type StatusReply,
  statesOfRequest,
} from '@/bbps/common/rights/agentStatus';
import type {RightsEdition} from '@/bbps/common/rights/useAgentRights';
import type {Life} from '@/bbps/common/shell/OpeningContext';
import {texts} from '@/bbps/common/texts';
import {askHost} from '@/host/askHost';
import type {BridgeResult} from '@/host/bankRequest';
import * as host from '@/host/RNVTMUtilityBridge';
import {BillPayHelper} from '../BillPayHelper';
import {Constants, firebaseEvents, inEnvironment} from '../Constants';
import {client} from '../requests/client';

export type MerchantState = OnboardingState | 'BBPS_UPGRADE_PENDING' | 'BBPS_REQUEST_FAILED';

type Merchant = host.BankUtilitiesParams | undefined;

const requiredItems: RequiredItems = [
  ['nam_cust_full', 'agent name'],
  ['shop_name', 'shop name'],
  ['txtCustAdrAdd1', 'shop address'],
  ['merTradeVal5', 'shop category'],
  ['txt_cust_zip', 'pin code'],
  ['shopLat', 'shop location'],
];

const states: Record<string, MerchantState | undefined> = {...statesOfRequest, FAILED: 'BBPS_REQUEST_FAILED'};

export const trackRights = (action: string) => host.trackNetCoreEvents('Bbps Onboaring events', action);

/** The test environment's service registers nobody. If its reply has this code, the merchant may go on all the same. */
function countsAsRegistered(status: BridgeResult<StatusReply>): boolean {
  const {data} = outcomeOf(status);
  const hasCode = bodyOf(status).meta?.code === Constants.bbpsCheckRequestUrlErrorCodeSIT;
  return !!data && !data.onboardingStatus && hasCode && BillPayHelper.isDebug();
}

/** Only a merchant whose account was opened with an Aadhaar OTP may request the rights. Throws on bad JSON. */
const mayAsk = ({onbDetails}: AgentProfile) => JSON.parse(onbDetails || 'null')?.aadhaarMode === 'OTP';

/** The profile must be complete, even for a merchant who is registered. */
async function findAgentStatus(merchant: Merchant, life: Life): Promise<AgentStatus<MerchantState>> {
  const {profile, error = texts.defaultError} = profileIn(
    await client.fetchMerchantProfile<ProfileReply>({
      path: inEnvironment('merchantProfileUrl'),
      headers: {flg_cust_typ: Constants.onBoardingCustType, msisdn: merchant?.merchantMsisdn ?? ''},
    }),
  );
  if (!profile || life.aborted) return {error};

  const agentId = agentIdOf(profile);
  host.saveProfileData(...profileData(profile, agentId ?? inEnvironment('bbpsNpciAgentId')));

  const missing = missingItems(profile, requiredItems);
  if (missing.length > 0) return {state: 'INCOMPLETE_PROFILE', missing};
  if (agentId !== undefined) return {isRegistered: true};

  const status = await client.checkBBPSRequestStatus<StatusReply>({
    path: inEnvironment('bbpsCheckRequestUrl'),
  });
  if (countsAsRegistered(status)) return {isRegistered: true};
  const agentStatus = agentStatusIn(status, profile, states);
  return agentStatus.state === 'BBPS_ACCESS_REQUEST' && !mayAsk(profile)
    ? {state: 'BBPS_UPGRADE_PENDING'}
    : agentStatus;
}

export const merchantRights: RightsEdition<Merchant, MerchantState> = {
  askHost: () => askHost(host.getbankUtilitiesParams),
  startsLoading: false,
  findAgentStatus,
  createBBPSRequest(profile) {
    trackRights('bbps_request');
    host.trackFirebaseEvents(firebaseEvents.bbpsRightsRequested);
    return client.createBBPSRequest({
      path: inEnvironment('bbpsCreateRequestUrl'),
      payload: toRightsRequest(profile),
    });
  },
  onRequestRegistered: () => trackRights('bbps_request_registered'),
  checkTncText: Constants.checkTncText,
};
