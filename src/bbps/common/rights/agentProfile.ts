// The bank's profile of an agent, and the records that host and bank get from it.
import type {BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import {recordsIn} from '@/shared/asSent';
import {outcomeOf} from '../requests/outcome';

type Member =
  | 'nam_cust_full'
  | 'shop_name'
  | 'txtCustAdrAdd1'
  | 'txt_cust_zip'
  | 'nam_cust_city'
  | 'nam_cust_state'
  | 'shopLat'
  /** The longitude. */
  | 'shopLang'
  /** The mobile number. */
  | 'codCustNatlId'
  | 'cod_cust_id'
  /** The type of business. */
  | 'merTradeVal5'
  | 'npciAgentId'
  /** Only for a merchant: JSON text that tells how the account was opened. */
  | 'onbDetails';

export type AgentProfile = Partial<Record<Member, string | null>>;

export type ProfileReply = ResponseEnvelope<{profile: AgentProfile[]}>;

/** The first record is the agent's. If an accepted reply has none, `error` is missing too. */
export function profileIn(result: BridgeResult<ProfileReply>): {profile?: AgentProfile; error?: string} {
  const {data, message} = outcomeOf(result);
  return {profile: recordsIn<AgentProfile>(data?.profile)[0], error: message};
}

const trimmed = (text: unknown) => String(text ?? '').trim();

/** What a profile must have. The label is shown to the agent if it is missing. */
export type RequiredItems = [member: Member, label: string][];

export const missingItems = (profile: AgentProfile, requiredItems: RequiredItems) => [
  ...new Set(requiredItems.filter(([member]) => !trimmed(profile[member])).map(([, label]) => label)),
];

/** Any id, the empty one too, means that the agent is registered. */
export const agentIdOf = ({npciAgentId}: AgentProfile) =>
  npciAgentId === 'null' ? undefined : (npciAgentId ?? undefined);

/** The arguments of the host's `saveProfileData`. */
export function profileData(profile: AgentProfile, agentId: string) {
  const place = [profile.shopLat, profile.shopLang].map(degrees => Number.parseFloat(trimmed(degrees)));
  const location = place.every(Number.isFinite) ? place.map(degrees => degrees.toFixed(4)).join(',') : '';
  return [trimmed(profile.nam_cust_full), trimmed(profile.txt_cust_zip), String(agentId), location] as const;
}

export const toRightsRequest = (profile: AgentProfile, mobileNumber?: string | null) => ({
  agentName: profile.nam_cust_full,
  agentShopName: profile.shop_name,
  typeOfBusiness: profile.merTradeVal5,
  address: profile.txtCustAdrAdd1,
  pincode: profile.txt_cust_zip,
  latitude: profile.shopLat,
  longitude: profile.shopLang,
  codCustId: profile.cod_cust_id,
  ...(mobileNumber !== undefined && {mobileNumber}),
  state: profile.nam_cust_state,
  city: profile.nam_cust_city,
});
