import {useState} from 'react';
import type {BridgeResult} from '@/host/bankRequest';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {bodyOf, outcomeOf} from '../requests/outcome';
import {type Life, useLife} from '../shell/OpeningContext';
import {texts} from '../texts';
import type {AgentProfile} from './agentProfile';
import type {AgentStatus} from './agentStatus';

export interface RightsEdition<Agent, State> {
  /** Rejects if the host is silent. */
  askHost(): Promise<Agent>;
  /** Whether the loader is also shown while the host is asked. */
  startsLoading: boolean;
  findAgentStatus(agent: Agent, life: Life): Promise<AgentStatus<State>>;
  createBBPSRequest(profile: AgentProfile): Promise<BridgeResult>;
  onRequestRegistered?(): void;
  checkTncText: string;
}

interface Navigation {
  isFocused(): boolean;
  replace(name: 'VTMUtilityComponent'): void;
}

/** Finds an agent's status. A registered agent goes on to the landing, another may request the rights. */
export function useAgentRights<Agent, State>(edition: RightsEdition<Agent, State>, navigation: Navigation) {
  const life = useLife();
  const [agent, setAgent] = useState<Agent>();
  const [agentStatus, setAgentStatus] = useState<AgentStatus<State>>({});
  const [isLoading, setLoading] = useState(edition.startsLoading);
  const [tncChecked, setTncChecked] = useState(false);

  const showError = (error?: string) => setAgentStatus(before => ({...before, error}));

  async function find() {
    const answer = await edition.askHost();
    if (life.aborted) return {};
    setAgent(answer);
    setLoading(true);
    return edition.findAgentStatus(answer, life);
  }

  useOnFirstShow(async () => {
    const found: AgentStatus<State> = await find().catch(() => ({error: texts.defaultError}));
    if (life.aborted) return;
    // The landing replaces this screen, as there is no way back to it.
    if (found.isRegistered && navigation.isFocused()) return navigation.replace('VTMUtilityComponent');
    setAgentStatus(found);
    setLoading(false);
  });

  const requestRights = useSingleRun(async () => {
    if (!tncChecked || !agentStatus.profile) return showError(edition.checkTncText);
    setLoading(true);
    const result = await edition.createBBPSRequest(agentStatus.profile);
    if (life.aborted) return;
    setLoading(false);
    const {message} = outcomeOf(result);
    if (message) return showError(message);
    edition.onRequestRegistered?.();
    setAgentStatus({state: 'BBPS_REQUEST_REGISTERED', message: bodyOf(result).meta?.description});
  });

  return {
    agent,
    agentStatus,
    requestRights,
    page: {isLoading, error: agentStatus.error, onErrorRead: () => showError()},
    consent: {checked: tncChecked, onToggle: () => setTncChecked(!tncChecked)},
  };
}
