// The people whom the user picked in the search, newest first. They are kept after a logout, but no other user may see
// them.
import {read, remove, write} from '@/device/storage';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {CommonConst} from '@/trovik/texts/CommonConst';

const PICKS = CommonConst.REACENT_SERACHES_KEY;
/** Where the number of the user who picked them is stored. Earlier versions of the app stored none. */
const OWNER = 'recentSearchesOwner';
/** The number of people that are kept. */
const MOST = 10;

const belongTo = async (user: string) => ((await read(OWNER)) ?? user) === user;

async function readPicks(user: string): Promise<KpiTeamMember[]> {
  if (!(await belongTo(user))) return [];
  return JSON.parse((await read(PICKS)) ?? '[]')
    .filter(Boolean)
    .slice(0, MOST);
}

export const getRecentSearches = (user: string) => readPicks(user).catch((): KpiTeamMember[] => []);

async function addPick(user: string, person: KpiTeamMember): Promise<void> {
  const picks = await readPicks(user);
  // This order matters: if one of the steps fails, no picks are left under another user's number.
  if (!(await belongTo(user))) await remove(PICKS);
  await write(OWNER, user);
  if (picks.some(({userNo}) => userNo === person.userNo)) return;
  await write(PICKS, JSON.stringify([person, ...picks].slice(0, MOST)));
}

/** A failure is ignored: the person opens even if the pick can't be saved. */
export const saveRecentSearch = (user: string, person: KpiTeamMember) =>
  addPick(user, person).catch(() => undefined);
