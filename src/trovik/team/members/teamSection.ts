// The state that the team's list and a member's details share.
import type {TeamSection} from '@/trovik/core/state/areas/team';
import {dispatch, store} from '@/trovik/core/state/store';
import {fetchTeamPage} from './teamRequests';

export const tabs = {all: 0, search: 1};

export const changeTeamSection = (change: Partial<TeamSection>) =>
  dispatch.setTeamSection({...store.getState().teamSection, ...change});

/** Stops the newest request. Both screens load pages, and only the page requested last may fill the list. */
let newest: AbortController | undefined;

/**
 * Loads a page of a member's team into the list; if `teamOf` is null, of the user's own. A page without members
 * doesn't change the list. Returns nothing if the page failed, or if it is no longer wanted because a newer one was
 * requested or `signal` was aborted.
 */
export async function loadTeamPage(teamOf: string | null, page: number, signal?: AbortSignal) {
  newest?.abort();
  const controller = new AbortController();
  newest = controller;
  signal?.addEventListener('abort', () => controller.abort());
  const answer = await fetchTeamPage(teamOf, page, controller.signal);
  if (!answer || controller.signal.aborted) return undefined;
  const {members, totalPageCount} = answer;
  if (members?.length) changeTeamSection({teamData: members, teamOf, page, totalPageCount});
  return answer;
}
