/*
 * Drives the team list and the search for a member, with the shared team section as their state.
 * Opening the screen first resets that section, then loads the first page. Pages go through
 * `loadTeamPage` and searches through `beginSearch`, so in either case only the newest request may
 * change what is shown. Opening a member stores them in the section, where the details screen
 * picks them up.
 */
import {useEffect, useEffectEvent, useLayoutEffect} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useNewest} from '@/shared/hooks/useNewest';
import {track} from '@/shared/track';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {initialState} from '@/trovik/core/state/state';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {searchUserInfo} from './teamRequests';
import {changeTeamSection, loadTeamPage, tabs} from './teamSection';

export function useMyTeam({route, navigation}: ScreenProps<'viewmyteam'>) {
  // `isroot` tells the user's own team from that of a member, whose number is then in
  // `section.teamOf`.
  const {isroot, highlighted} = route.params;
  const section = useAppState('teamSection');
  const life = useLifetime();
  const beginSearch = useNewest();

  const showPage = (teamOf: string | null, page: number) => {
    track(EventConst.TVK_VIEWMYTEAM);
    void loadTeamPage(teamOf, page, life);
  };

  // A layout effect: otherwise the first frame would show the team of an earlier visit.
  useLayoutEffect(() => dispatch.setTeamSection(initialState.teamSection), []);

  // An effect event reads the current `teamOf` without making the effect depend on it. As a
  // dependency, it would start the first page again whenever a load stores another team.
  const showFirstPage = useEffectEvent((isOwn: boolean) => showPage(isOwn ? null : section.teamOf, 0));
  useEffect(() => showFirstPage(isroot), [isroot]);

  // Compared with undefined because 0 is a valid tab. The parameter is cleared after use, so that
  // the same tab can be asked for again later.
  useEffect(() => {
    if (highlighted === undefined) return;
    changeTeamSection({selected: highlighted});
    navigation.setParams({highlighted: undefined});
  }, [highlighted, navigation]);

  /** Also drops a search that still runs: its reply would no longer belong to the text in the field. */
  const changeSearch: typeof changeTeamSection = change => {
    beginSearch();
    changeTeamSection(change);
  };

  return {
    section,
    /** Turns the pages of the team whose rows are shown. */
    onPaginate: (number: number) => showPage(section.teamOf, number - 1),
    // Sets the tab together with the flags that decide what is drawn: for tab 1, `search` becomes
    // true and `teamDataTable` false. The former result and number are dropped.
    onTabSelect: (selected: number) =>
      changeSearch({
        selected,
        teamDataTable: selected === tabs.all,
        search: selected === tabs.search,
        searchDataTable: false,
        mobileNo: '',
      }),
    setMobileNo: (text: string) => changeSearch({mobileNo: regexOnlyNumbers(text)}),
    onSearchHandler: async () => {
      const {mobileNo} = section;
      track(EventConst.TVK_VIEWMYTEAM_SEARCH_BUTTON);
      dismissKeyboard();
      // An empty field fails here and gets the first message; "98765" passes and gets the second
      // one for its length.
      if (!/^\d+$/.test(mobileNo)) return onErrorHandler({message2: MessageConst.ENTER_MOBILE_NUMBER});
      if (mobileNo.length !== 10) return onErrorHandler({message2: MessageConst.ENTER_VALID_MOBILE_NUMBER});
      const signal = beginSearch();
      const answer = await searchUserInfo(mobileNo, signal);
      // The signal is aborted if the text or the tab changed during the search; its reply is then
      // ignored.
      if (!answer || signal.aborted) return;
      if (!answer.member) return onErrorHandler({message2: answer.reason});
      // The single member is wrapped in an array because the table takes a list.
      changeTeamSection({searchTeamData: [answer.member], searchDataTable: true, teamDataTable: false});
    },
    // The section must be changed before the route opens, since the details screen reads the
    // member just once, at its start. `teamOf` and `page` stay as they are, so paging goes on in
    // the same team after the return.
    navigateToDetails: (member: KpiTeamMember) => {
      track(EventConst.TVK_VIEWMYTEAM_VIEW_MORE_BUTTON);
      changeTeamSection({searchDataTable: [member], mobileNo: member.userNo ?? ''});
      openRoute('viewmyteamdetails');
      track(EventConst.TVK_VIEWMYTEAM_DETAILS);
    },
  };
}
