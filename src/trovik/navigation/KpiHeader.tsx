// The header of the KPI dashboard: whose figures are shown, and a way to call that person or to see the calendar.

import {Pressable, StyleSheet, Text, View} from 'react-native';
import {openLink} from '../../device/links';
import {track} from '../../shared/track';
import {Picture} from '../assets/pictures';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import {onSessionEnd} from '../core/session';
import {dispatch, useAppState} from '../core/state/store';
import {CommonConst} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';
import {BackButton} from './BackButton';
import {Bar, Title} from './Bar';

const NAMELESS = 'Kpi Dashboard';

// The next user starts with the calendar closed.
onSessionEnd(() => dispatch.showKpiCalender(false));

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
      <Title lines={1} style={styles.title}>
        {person ? person.userName || NAMELESS : title || NAMELESS}
      </Title>
      {person && <Text style={styles.role}>{person.userType || NAMELESS}</Text>}
    </Bar>
  );
}

const CallButton = ({number}: {number: string}) => {
  const call = () => {
    track(EventConst.TVK_C_KPI_SELECTED_USER_CALL_BUTTON);
    void openLink(`tel:${number}`);
  };
  return (
    <Pressable accessibilityRole="button" accessibilityLabel="Call" onPress={call} style={styles.target}>
      <Picture name="call" size={21} color={COLORS.color_075EE8} />
    </Pressable>
  );
};

function CalendarSwitch() {
  const on = useAppState('fetchKpiCalendar');
  const toggle = () => {
    track(EventConst.TVK_C_KPI_CALENDAR_TOGGLE);
    dispatch.showKpiCalender(!on);
  };
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel="Calendar"
      aria-checked={on}
      onPress={toggle}
      style={styles.target}
    >
      <Text style={styles.hint}>{on ? CommonConst.CALENDAR_OFF : CommonConst.CALENDAR_ON}</Text>
      <View style={[styles.track, on && styles.trackOn]}>
        <View style={[styles.thumb, on && styles.thumbOn]} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: {fontSize: 18},
  role: {marginTop: 4, fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 12, color: COLORS.color_3E4146},
  target: {minWidth: 48, minHeight: 48, marginRight: 8, alignItems: 'center', justifyContent: 'center'},
  hint: {marginBottom: 2, fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 8, color: COLORS.black},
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
