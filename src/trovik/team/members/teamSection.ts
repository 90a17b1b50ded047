// The record that the team's list and a member's details share.
import type {TeamSection} from '@/trovik/core/state/areas/team';
import {dispatch, store} from '@/trovik/core/state/store';
import {fetchTeamPage} from './teamRequests';

export const tabs = {all: 0, search: 1};

export const changeTeamSection = (change: Partial<TeamSection>) =>
  dispatch.setTeamSection({...store.getState().teamSection, ...change});

/** Both screens ask for pages, and only the one asked for last may fill the list. */
let newest: AbortController | undefined;

/**
 * Puts a page of a member's team, or (null) of the user's own, into the list; one without members leaves the list as
 * it is. Gives the page, unless it failed or is no longer wanted: as when `signal` has ended.
 */
export async function loadTeamPage(teamOf: string | null, page: number, signal?: AbortSignal) {
  newest?.abort();
  const asking = new AbortController();
  const giveUp = () => asking.abort();
  newest = asking;
  signal?.addEventListener('abort', giveUp);
  const answer = await fetchTeamPage(teamOf, page, asking.signal);
  signal?.removeEventListener('abort', giveUp);
  if (!answer || asking.signal.aborted) return undefined;
  const {members, totalPageCount} = answer;
  if (members?.length) changeTeamSection({teamData: members, teamOf, page, totalPageCount});
  return answer;
}
