// How far an agent is on the way to the right to take bill payments.
import type {BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import {outcomeOf} from '../requests/outcome';
import type {AgentProfile} from './agentProfile';

/** The states that both editions have. */
export type OnboardingState =
  | 'INCOMPLETE_PROFILE'
  | 'BBPS_ACCESS_REQUEST'
  | 'BBPS_REQUEST_REGISTERED'
  | 'BBPS_REQUEST_IN_PROGRESS'
  | 'BBPS_ONBOARDING_DELAYED';

/** If the record is empty, the bank has named no known state: the agent can only close the screen. */
export interface AgentStatus<State = OnboardingState> {
  isRegistered?: boolean;
  state?: State | OnboardingState;
  /** The bank's message about the state. */
  message?: string;
  /** The labels of the items that the profile lacks. */
  missing?: string[];
  /** The profile from which the request for the rights is made. */
  profile?: AgentProfile;
  error?: string;
}

export type StatusReply = ResponseEnvelope<{onboardingStatus: string; message: string}>;

export const statesOfRequest: Record<string, OnboardingState | undefined> = {
  PENDING: 'BBPS_REQUEST_IN_PROGRESS',
  PENDING_EXPIRED: 'BBPS_ONBOARDING_DELAYED',
};

/** The code of the bank's refusal for an agent who hasn't requested the rights yet. */
const NOT_REQUESTED = 'VTMHEP105';

export function agentStatusIn<State>(
  result: BridgeResult<StatusReply>,
  profile: AgentProfile,
  states: Record<string, State | undefined>,
): AgentStatus<State> {
  const {data, message} = outcomeOf(result);
  if (data) {
    const state = states[data.onboardingStatus ?? ''];
    return state ? {state, message: data.message} : {};
  }
  const isNotRequested = result.isSuccess && result.response?.meta?.code === NOT_REQUESTED;
  return isNotRequested ? {state: 'BBPS_ACCESS_REQUEST', profile} : {error: message};
}
