// Where an agent stands on the way to the right to take bill payments.
import type {BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import {outcomeOf} from '../requests/outcome';
import type {AgentProfile} from './agentProfile';

/** Those that both editions have. */
export type OnboardingState =
  | 'INCOMPLETE_PROFILE'
  | 'BBPS_ACCESS_REQUEST'
  | 'BBPS_REQUEST_REGISTERED'
  | 'BBPS_REQUEST_IN_PROGRESS'
  | 'BBPS_ONBOARDING_DELAYED';

/** An empty record is no state at all: nothing is left but to close. */
export interface Standing<State = OnboardingState> {
  isRegistered?: boolean;
  state?: State | OnboardingState;
  /** The bank's words on the state. */
  message?: string;
  /** The labels of what the profile lacks. */
  missing?: string[];
  /** What the request for the rights is made of. */
  profile?: AgentProfile;
  error?: string;
}

export type StatusReply = ResponseEnvelope<{onboardingStatus: string; message: string}>;

export const statesOfRequest: Record<string, OnboardingState | undefined> = {
  PENDING: 'BBPS_REQUEST_IN_PROGRESS',
  PENDING_EXPIRED: 'BBPS_ONBOARDING_DELAYED',
};

/** The refusal for an agent who hasn't asked yet. */
const NOT_REQUESTED = 'VTMHEP105';

export function standingIn<State>(
  result: BridgeResult<StatusReply>,
  profile: AgentProfile,
  states: Record<string, State | undefined>,
): Standing<State> {
  const {data, message} = outcomeOf(result);
  if (data) {
    const state = states[data.onboardingStatus ?? ''];
    return state ? {state, message: data.message} : {};
  }
  const isNotRequested = result.isSuccess && result.response?.meta?.code === NOT_REQUESTED;
  return isNotRequested ? {state: 'BBPS_ACCESS_REQUEST', profile} : {error: message};
}
