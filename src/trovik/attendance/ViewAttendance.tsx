import {DayLog} from '../common/DayLog';
import {useAppState} from '../core/store';
import {EventConst} from '../texts/EventConst';

const events = {
  shown: EventConst.Trovik_ViewAttandance_ATTENDANCE_VIEW,
  tabs: [
    EventConst.Trovik_ViewAttandance_10Days_TAB,
    EventConst.Trovik_ViewAttandance_MONTH_TAB,
    EventConst.Trovik_ViewAttandance_CUSTOM_TAB,
  ] as [string, string, string],
};

/** The agent's own days. */
export const ViewAttendance = () => (
  <DayLog
    person={{mobileNo: useAppState('userDetails')?.mobileNo ?? '', numberField: 'mobileNo'}}
    events={events}
  />
);
