// The people whom the user has picked in the search, newest first. They outlive a logout, but are nobody else's to see.
import {read, remove, write} from '@/device/storage';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {CommonConst} from '@/trovik/texts/CommonConst';

const PICKS = CommonConst.REACENT_SERACHES_KEY;
/** The number of the user who made them. Earlier versions of the app kept none. */
const OWNER = 'recentSearchesOwner';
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
  // In this order, a failure halfway leaves nobody's picks under another's number.
  if (!(await belongTo(user))) await remove(PICKS);
  await write(OWNER, user);
  if (picks.some(({userNo}) => userNo === person.userNo)) return;
  await write(PICKS, JSON.stringify([person, ...picks].slice(0, MOST)));
}

/** A pick that can't be kept is no reason to stop. */
export const saveRecentSearch = (user: string, person: KpiTeamMember) =>
  addPick(user, person).catch(() => undefined);
