import {StyleSheet, Text, View} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import {Picture} from '../../assets/pictures';
import type {LastVisitDetail} from '../../common/outlet/retailers';
import {COLORS} from '../../core/look/colors';
import {successIcon} from '../../core/look/icons';
import {profileStyles} from './profileStyles';

const ICON = scaled(20);

export function LastVisitBanner({lastVisitDetail}: {lastVisitDetail?: LastVisitDetail}) {
  const isVisited = lastVisitDetail?.isVisitedThisMonth === true;
  return (
    <View style={[styles.banner, isVisited ? styles.visited : styles.due]}>
      {isVisited ? successIcon(COLORS.color_18AF50, ICON, ICON * 1.3) : <Picture name="alert" size={ICON} />}
      <Text style={[profileStyles.text, styles.message]}>{lastVisitDetail?.message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    padding: scaled(10),
    borderWidth: 1,
    borderRadius: scaled(8),
  },
  visited: {backgroundColor: COLORS.color_D1EFDC80, borderColor: COLORS.color_A3DFB9},
  due: {backgroundColor: COLORS.color_FFCECE80, borderColor: COLORS.color_FFAAAA},
  message: {flex: 1},
});
