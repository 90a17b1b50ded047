import type {ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {openLink} from '../../../device/links';
import {track} from '../../../shared/track';
import {scaled} from '../../../shared/ui/scaling';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {callIcon} from '../../core/look/icons';
import {openMapApp} from '../../core/phone/positions';
import {SectionTitle} from '../../core/widgets/SectionTitle';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {profileStyles} from './profileStyles';

interface Props {
  outletNumber: string;
  latitude: number | string;
  longitude: number | string;
}

const ICON = scaled(20);

/** The two ways to a retailer: a call, or directions in the phone's map. */
export const VisitRetailerOutletCard = ({outletNumber, latitude, longitude}: Props) => (
  <View>
    <SectionTitle>{CommonConst.VISIT_RET_OUTLET}</SectionTitle>
    <View style={[profileStyles.card, styles.ways]}>
      <Way
        label={CommonConst.CALL_RETAILER}
        icon={callIcon(COLORS.color_075EE8, ICON, ICON)}
        onPress={() => {
          track(EventConst.TVK_C_TM_RET_CALL_BUTTON);
          void openLink(`tel:${outletNumber}`);
        }}
      />
      <View style={styles.divider} />
      <Way
        label={CommonConst.GET_DIRECTIONS}
        icon={<Picture name="directions" size={ICON} color={COLORS.color_075EE8} />}
        onPress={() => {
          track(EventConst.TVK_C_TM_RET_DIRECTIONS_BUTTON);
          openMapApp(Number(latitude), Number(longitude));
        }}
      />
    </View>
  </View>
);

const Way = ({label, icon, onPress}: {label: string; icon: ReactNode; onPress: () => void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.way, pressed && styles.pressed]}
  >
    {icon}
    <Text style={[profileStyles.strong, styles.label]}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  ways: {flexDirection: 'row', padding: 0},
  way: {
    flex: 1,
    flexDirection: 'row',
    gap: scaled(8),
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    padding: scaled(10),
  },
  pressed: {opacity: 0.5},
  label: {flexShrink: 1, color: COLORS.color_075EE8},
  divider: {width: 1, marginVertical: scaled(10), backgroundColor: COLORS.color_292C31},
});
