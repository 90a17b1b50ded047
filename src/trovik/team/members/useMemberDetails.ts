/*
 * Holds the logic of a member's details. The member is taken from the shared team section at the
 * start; then the figures are requested, and after them the counts, which go into the store. The
 * handlers lead on to the devices, the member's team or the day log. A deactivation runs from the
 * question through the request and the popup back to the user's own, reloaded team.
 */
import {useLayoutEffect, useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {loadDevicesConfig} from '@/trovik/common/devicesConfig';
import {fetchMemberCounts} from '@/trovik/common/team/memberCounts';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {useAnswer} from '../useAnswer';
import {deactivateUser, initiateKPIRequest} from './teamRequests';
import {changeTeamSection, loadTeamPage, tabs} from './teamSection';

/**
 * The request takes no signal, so the check after it is what keeps late counts of this member from
 * appearing on the next one's screen.
 */
async function loadCounts(mobileNo: string, signal: AbortSignal): Promise<void> {
  const counts = await fetchMemberCounts(mobileNo);
  if (!counts || signal.aborted) return;
  changeTeamSection({totalReporteeCount: counts.totalReporteeCount});
  dispatch.setDeviceCount(counts.devices);
}

/**
 * The counts are not awaited, so the figures show without them. If the figures fail, the counts
 * are not requested and stay 0.
 */
async function loadMember({mobileNo}: {mobileNo: string}, signal: AbortSignal) {
  const categories = await initiateKPIRequest(mobileNo, signal);
  if (categories && !signal.aborted) void loadCounts(mobileNo, signal);
  return categories;
}

/**
 * `highlighted` makes the list screen select its first tab; the flags set here make it draw the
 * list instead of the search. If the reload fails, the rows loaded earlier remain.
 */
function returnToOwnTeam(): void {
  openRoute('viewmyteam', {isroot: true, highlighted: tabs.all});
  changeTeamSection({search: false, searchDataTable: false, teamDataTable: true});
  track(EventConst.TVK_VIEWMYTEAM);
  void loadTeamPage(null, 0);
}

export function useMemberDetails() {
  const {searchDataTable, totalReporteeCount} = useAppState('teamSection');
  const totalDevice = useAppState('totalDevice');
  // Kept from the start: the list clears `searchDataTable` while this screen is still closing.
  const [member] = useState<KpiTeamMember>(Array.isArray(searchDataTable) ? searchDataTable[0] : {});
  const mobileNo = member.userNo ?? '';
  const life = useLifetime();
  const [isConfirming, setConfirming] = useState(false);

  // A layout effect: otherwise the first frame would show the counts of the former member.
  useLayoutEffect(() => {
    // With a team count of 0 the table also leaves out its team column.
    changeTeamSection({totalReporteeCount: 0});
    dispatch.setDeviceCount(0);
  }, []);
  const {answer: categories = []} = useAnswer({mobileNo}, loadMember);

  const onViewDeviceHandler = useSingleRun(async () => {
    const config = await loadDevicesConfig(life);
    // The devices screen opens only if the configuration has both lists; otherwise the user stays
    // here.
    if (config?.deviceSkuList && config.deviceActionLists)
      openRoute('MyDevices', {fromScreen: CommonConst.FROM_SCREEN});
  });

  // Loads the team before navigating, so the list is already filled when it opens and a failure
  // leaves the user on this screen.
  const onViewHandler = useSingleRun(async () => {
    track(EventConst.TVK_VIEWMYTEAM_DETAILS_VIEW_BUTTON);
    const page = await loadTeamPage(mobileNo, 0, life);
    if (!page) return;
    // No list at all is reported with the service's reason, whereas an empty list just ends the
    // action.
    if (!page.members) return onErrorHandler({message2: page.reason});
    if (page.members.length === 0) return;
    // The list may have been left on its search tab, so tab and flags are set together. With
    // `isroot` false it then keeps to `teamOf`, which the load above has set to this member.
    changeTeamSection({selected: tabs.all, search: false, teamDataTable: true});
    openRoute('viewmyteam', {isroot: false});
  });

  // The request gets no signal, so a confirmed deactivation is still carried out after the screen
  // is left. `mobileNo` belongs to this screen's member, whoever is opened meanwhile.
  const onDeactivateHandler = useSingleRun(async () => {
    track(EventConst.TVK_VIEWMYTEAMDETAILS_DEACTIVATE_YES_BUTTON);
    setConfirming(false);
    const done = await deactivateUser(mobileNo);
    if (!done) return;
    // With neither a type nor a text, the popup would report an error.
    const type = done.description ? '' : 'success';
    // The return to the list is the popup's callback, so it happens once the user has pressed Ok.
    onErrorHandler({message2: done.description, type, callbackfn: returnToOwnTeam});
  });

  return {
    member,
    totalDevice,
    totalReporteeCount,
    categories,
    onViewDeviceHandler,
    onViewHandler,
    openDayLog: () => {
      openRoute('AttendanceReport', {mobileNo});
      track(EventConst.CLICK_ATTENDANCE_REPORT_Btn);
    },
    deactivation: {
      isPossible:
        member.userStatus === CommonConst.USER_ACTIVE || member.userStatus === CommonConst.USER_TRANSITION,
      isConfirming,
      ask: () => {
        setConfirming(true);
        track(EventConst.TVK_VIEWMYTEAMDETAILS_DEACTIVATE_BUTTON);
      },
      confirm: onDeactivateHandler,
      decline: () => {
        setConfirming(false);
        track(EventConst.TVK_VIEWMYTEAMDETAILS_DEACTIVATE_NO_BUTTON);
      },
    },
  };
}
