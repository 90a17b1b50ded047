// An agent's right to take bill payments, in both editions.
import type {AgentProfile} from '@/bbps/common/rights/agentProfile';
import {type Cases, ok, type Replies, type Reply, refuse} from '../reply';
import {remember} from '../session';

/**
 * The base of every profile in this sandbox; an agent's own entries are laid over it. Some values
 * are awkward on purpose of form: the name has spaces around it, npciAgentId is the text 'null'
 * and not null, and onbDetails is JSON inside a string.
 */
export const completeProfile: AgentProfile = {
  nam_cust_full: ' Sunita Sharma ',
  shop_name: 'Sharma General Store',
  txtCustAdrAdd1: '14 Station Road',
  txt_cust_zip: '110001',
  nam_cust_city: 'New Delhi',
  nam_cust_state: 'Delhi',
  shopLat: '28.61394',
  shopLang: '77.209',
  codCustNatlId: '9000000101',
  cod_cust_id: '5001',
  merTradeVal5: 'Grocery',
  npciAgentId: 'null',
  onbDetails: '{"aadhaarMode":"OTP"}',
};

export const notRequested = refuse('No request was found.', {code: 'VTMHEP105'});

/**
 * Even a failed or delayed request is an ok reply; its state is in onboardingStatus. Only the lack
 * of a request is a refusal.
 */
const requestIs = (onboardingStatus: string, message: string) => ok({onboardingStatus, message});

const pending = requestIs('PENDING', 'Your request is with the bank. It takes up to two working days.');

/**
 * The profile holds just the fields that differ from completeProfile. Without a status, the answer
 * depends on whether the rights were requested in this session.
 */
interface Agent {
  msisdn: string;
  profile?: AgentProfile;
  status?: Reply;
}

/** The agents who aren't registered. Any other agent is. */
export const agents = {
  'profile incomplete': {msisdn: '9000000301', profile: {shop_name: ' ', shopLat: null, txt_cust_zip: null}},
  'may ask for the rights': {msisdn: '9000000302'},
  'request in progress': {msisdn: '9000000303', status: pending},
  'request delayed': {
    msisdn: '9000000304',
    status: requestIs('PENDING_EXPIRED', 'This is taking longer than usual. कृपया प्रतीक्षा करें।'),
  },
  'upgrade needed': {msisdn: '9000000305', profile: {onbDetails: null}},
  'request failed': {
    msisdn: '9000000306',
    status: requestIs('FAILED', "The shop's address could not be verified."),
  },
} satisfies Record<string, Agent>;

export const cases: Cases = Object.entries(agents).map(([about, {msisdn}]) => [
  msisdn,
  `${about}; the host names the agent, so take the way in of that name`,
]);

/** The agent who asks. The real bank knows that from the host's session; here it is whose profile was read last. */
const askerOf = remember<{agent?: Agent; hasRequested?: boolean}>('bill agent', () => ({}));

const profile: Replies[string] = ({headers: {msisdn}}, session) => {
  // The number comes from the header. The agent found is stored, even when undefined, because the
  // requests to /onboard/status are answered without looking at a number.
  const agent: Agent | undefined = Object.values(agents).find(known => known.msisdn === msisdn);
  askerOf(session).agent = agent;
  // An unlisted agent gets a real-looking npciAgentId and so counts as registered. A listed one
  // keeps the text 'null' unless its own profile replaces it.
  return ok({
    profile: [{...completeProfile, ...(agent ? agent.profile : {npciAgentId: 'VT01AGT000000001'})}],
  });
};

export const billAgents: Replies = {
  '/RetailerPortal/getProfile-msisdn': profile,
  '/aadhaarPayApi/getProfile-msisdn': profile,
  '/api/v1/getprofile-msisdn': profile,
  '/onboard/status': (_, session) => {
    const {agent, hasRequested} = askerOf(session);
    // A status of the agent's own wins over the flag. For 9000000302, which has none, the reply is
    // notRequested until /onboard/bbps has been called, and pending from then on.
    return agent?.status ?? (hasRequested ? pending : notRequested);
  },
  '/onboard/bbps': (_, session) => {
    askerOf(session).hasRequested = true;
    return ok({}, {description: 'We will tell you by SMS once your rights are granted.'});
  },
};
