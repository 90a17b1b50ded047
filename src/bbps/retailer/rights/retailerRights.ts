// How a retailer gets the right to take bill payments.

import {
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
  type StatusReply,
  statesOfRequest,
} from '@/bbps/common/rights/agentStatus';
import type {RightsEdition} from '@/bbps/common/rights/useAgentRights';
import type {Life} from '@/bbps/common/shell/OpeningContext';
import {texts} from '@/bbps/common/texts';
import {askHost} from '@/host/askHost';
import {
  type BankUtilitiesAdditionParameter,
  getBankUtilitiesAdditionParameter,
  getIsProduction,
  saveProfileData,
} from '@/host/RNVTMUtilityBridgeRetailer';
import {settings} from '@/settings';
import {Constants} from '../Constants';
import {client} from '../requests/client';

type Retailer = BankUtilitiesAdditionParameter | undefined;

const requiredItems: RequiredItems = [
  ['shopLat', 'Shop Location'],
  ['shopLang', 'Shop Location'],
  ['codCustNatlId', 'Mobile Number'],
  ['nam_cust_full', 'Agent Name'],
  ['txtCustAdrAdd1', 'Shop Address1'],
  ['txt_cust_zip', 'Pin Code'],
  ['shop_name', 'shop name'],
];

const fetchMerchantProfile = (production: boolean, msisdn = '') =>
  client.fetchMerchantProfile<ProfileReply>({
    path: production
      ? `https://${settings.hosts.merchantPortal}/RetailerPortal/getProfile-msisdn`
      : 'api/v1/getprofile-msisdn',
    headers: {flg_cust_typ: 'RET', msisdn},
  });

/** A registered retailer may go on, whatever the profile lacks. */
async function findAgentStatus(retailer: Retailer, life: Life): Promise<AgentStatus> {
  const {production} = await getIsProduction();
  if (life.aborted) return {};
  const {profile, error} = profileIn(await fetchMerchantProfile(production, retailer?.customerId));
  if (error || life.aborted) return {error};

  const agentId = profile && agentIdOf(profile);
  if (profile && agentId) saveProfileData(...profileData(profile, agentId));
  if (agentId !== undefined || retailer?.terminalId) return {isRegistered: true};
  if (!profile) return {error: texts.defaultError};

  const missing = missingItems(profile, requiredItems);
  if (missing.length > 0) return {state: 'INCOMPLETE_PROFILE', missing};

  const status = await client.checkBBPSRequestStatus<StatusReply>({path: Constants.bbpsCheckRequestUrl});
  return agentStatusIn(status, profile, statesOfRequest);
}

export const retailerRights: RightsEdition<Retailer, AgentStatus['state']> = {
  askHost: () => askHost(getBankUtilitiesAdditionParameter),
  startsLoading: true,
  findAgentStatus,
  createBBPSRequest: profile =>
    client.createBBPSRequest({
      path: Constants.bbpsCreateRequestUrl,
      payload: toRightsRequest(profile, profile.codCustNatlId),
    }),
  checkTncText: Constants.checkTncText,
};
