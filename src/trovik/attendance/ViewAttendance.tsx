import {DayLog} from '@/trovik/common/dayLog/DayLog';
import type {DayLogEvents} from '@/trovik/common/dayLog/useDayLog';
import {useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';

const events: DayLogEvents = {
  shown: EventConst.Trovik_ViewAttandance_ATTENDANCE_VIEW,
  tabs: [
    EventConst.Trovik_ViewAttandance_10Days_TAB,
    EventConst.Trovik_ViewAttandance_MONTH_TAB,
    EventConst.Trovik_ViewAttandance_CUSTOM_TAB,
  ],
  countsTurns: true,
};

/** The agent's own working days. */
export function ViewAttendance() {
  const {mobileNo = ''} = useAppState('userDetails') ?? {};
  return <DayLog person={{mobileNo, numberField: 'mobileNo'}} events={events} />;
}
