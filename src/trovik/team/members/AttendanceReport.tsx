/*
 * Shows the shared day log for one team member. The number comes from the route and is sent as
 * `teamMemMobileNo`, while the headers come from the signed-in user's session.
 */
import {useState} from 'react';
import {DayLog} from '@/trovik/common/dayLog/DayLog';
import type {DayLogEvents} from '@/trovik/common/dayLog/useDayLog';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {userHeader} from '@/trovik/core/session';
import {EventConst} from '@/trovik/texts/EventConst';

const events: DayLogEvents = {
  shown: EventConst.VIEW_VMT_DAYREPORTLOG_SCREEN,
  tabs: [
    EventConst.CLICK_VMT_DAYREPORLOG_10Days_TAB,
    EventConst.CLICK_VMT_DAYREPORLOG_MONTH_TAB,
    EventConst.CLICK_VMT_DAYREPORLOG_CUSTOM_TAB,
  ],
};

/** The day log of a team member. */
export function AttendanceReport({route: {params}}: ScreenProps<'AttendanceReport'>) {
  // Passed uncalled, so that React builds the headers for the first render and keeps the same
  // object afterwards.
  const [headers] = useState(userHeader);
  return (
    <DayLog person={{mobileNo: params.mobileNo, numberField: 'teamMemMobileNo', headers}} events={events} />
  );
}
