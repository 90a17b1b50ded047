// The header of the KPI dashboard: the person whose figures are shown, and a button to call them or a switch for the
// calendar.

import {StyleSheet, View} from 'react-native';
import {openLink} from '@/device/links';
import {track} from '@/shared/track';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {BackButton} from './BackButton';
import {Bar, Title} from './Bar';

const NAMELESS = 'Kpi Dashboard';

interface Props {
  /** The role of the signed-in user. */
  title: string;
  goBack: () => void;
}

export function KpiHeader({title, goBack}: Props) {
  const {kpiUserInfo, screenType} = useAppState('kpiFilterResponse');
  const person = screenType === 'KpiCalendarSearResult' ? null : kpiUserInfo;
  return (
    <Bar
      left={<BackButton onPress={goBack} />}
      right={person ? <CallButton number={person.userNo ?? ''} /> : <CalendarSwitch />}
    >
      <Title size={18} numberOfLines={1}>
        {person ? person.userName || NAMELESS : title || NAMELESS}
      </Title>
      {person && (
        <Txt size={12} weight="semiBold" color={COLORS.color_3E4146}>
          {person.userType || NAMELESS}
        </Txt>
      )}
    </Bar>
  );
}

const CallButton = ({number}: {number: string}) => {
  const call = () => {
    track(EventConst.TVK_C_KPI_SELECTED_USER_CALL_BUTTON);
    void openLink(`tel:${number}`);
  };
  return (
    <IconButton label="Call" onPress={call}>
      <Picture name="call" size={21} color={COLORS.color_075EE8} />
    </IconButton>
  );
};

function CalendarSwitch() {
  const on = useAppState('fetchKpiCalendar');
  const toggle = () => {
    track(EventConst.TVK_C_KPI_CALENDAR_TOGGLE);
    dispatch.showKpiCalender(!on);
  };
  return (
    <IconButton
      accessibilityRole="switch"
      label="Calendar"
      aria-checked={on}
      onPress={toggle}
      style={styles.switch}
    >
      <Txt size={8} weight="semiBold">
        {on ? CommonConst.CALENDAR_OFF : CommonConst.CALENDAR_ON}
      </Txt>
      <View style={[styles.track, on && styles.trackOn]}>
        <View style={[styles.thumb, on && styles.thumbOn]} />
      </View>
    </IconButton>
  );
}

const styles = StyleSheet.create({
  switch: {marginRight: 8},
  track: {
    width: 42,
    height: 20,
    padding: 1,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: COLORS.color_3E4146,
    backgroundColor: COLORS.white,
  },
  trackOn: {
    alignItems: 'flex-end',
    borderColor: COLORS.color_075EE8,
    backgroundColor: COLORS.color_075EE8,
  },
  thumb: {width: 16, height: 16, borderRadius: 8, backgroundColor: COLORS.color_3E4146},
  thumbOn: {backgroundColor: COLORS.white},
});
