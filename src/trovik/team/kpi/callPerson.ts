/*
 * Tracks the given event, then passes the person's number to the device as a telephone link.
 */
import {openLink} from '@/device/links';
import {track} from '@/shared/track';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {CommonConst} from '@/trovik/texts/CommonConst';

/**
 * The default keeps the word "undefined" out of the link.
 */
export function callPerson({userNo = ''}: KpiTeamMember, event: string): void {
  track(event);
  void openLink(`${CommonConst.TELEPHONE_NUM_LABEL}${userNo}`);
}
