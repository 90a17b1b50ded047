import {useState} from 'react';
import type {BridgeResult} from '@/host/bankRequest';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {bodyOf, outcomeOf} from '../requests/outcome';
import {type Life, useLife} from '../shell/OpeningContext';
import {texts} from '../texts';
import type {AgentProfile} from './agentProfile';
import type {Standing} from './standing';

export interface RightsEdition<Agent, State> {
  /** Rejects when the host is silent. */
  askHost(): Promise<Agent>;
  /** Whether the loader covers that wait too. */
  startsLoading: boolean;
  findStanding(agent: Agent, life: Life): Promise<Standing<State>>;
  createBBPSRequest(profile: AgentProfile): Promise<BridgeResult>;
  onRequestRegistered?(): void;
  checkTncText: string;
}

interface Navigation {
  isFocused(): boolean;
  replace(name: 'VTMUtilityComponent'): void;
}

/** Finds out where the agent stands: one who is registered goes on to the landing, another may ask for the rights. */
export function useAgentRights<Agent, State>(edition: RightsEdition<Agent, State>, navigation: Navigation) {
  const life = useLife();
  const [agent, setAgent] = useState<Agent>();
  const [standing, setStanding] = useState<Standing<State>>({});
  const [isLoading, setLoading] = useState(edition.startsLoading);
  const [tncChecked, setTncChecked] = useState(false);

  const showError = (error?: string) => setStanding(before => ({...before, error}));

  async function find() {
    const answer = await edition.askHost();
    if (life.aborted) return {};
    setAgent(answer);
    setLoading(true);
    return edition.findStanding(answer, life);
  }

  useOnFirstShow(async () => {
    const found: Standing<State> = await find().catch(() => ({error: texts.defaultError}));
    if (life.aborted) return;
    // Nothing leads back here, so the landing takes this screen's place.
    if (found.isRegistered && navigation.isFocused()) return navigation.replace('VTMUtilityComponent');
    setStanding(found);
    setLoading(false);
  });

  const requestRights = useSingleRun(async () => {
    if (!tncChecked || !standing.profile) return showError(edition.checkTncText);
    setLoading(true);
    const result = await edition.createBBPSRequest(standing.profile);
    if (life.aborted) return;
    setLoading(false);
    const {message} = outcomeOf(result);
    if (message) return showError(message);
    edition.onRequestRegistered?.();
    setStanding({state: 'BBPS_REQUEST_REGISTERED', message: bodyOf(result).meta?.description});
  });

  return {
    agent,
    standing,
    requestRights,
    page: {isLoading, error: standing.error, onErrorRead: () => showError()},
    consent: {checked: tncChecked, onToggle: () => setTncChecked(!tncChecked)},
  };
}
