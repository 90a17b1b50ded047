import {StyleSheet, View} from 'react-native';
import {openLink} from '@/device/links';
import {track} from '@/shared/track';
import {Card} from '@/shared/ui/Card';
import {Link} from '@/shared/ui/Link';
import {scaled} from '@/shared/ui/scaling';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {callIcon} from '@/trovik/core/look/icons';
import {openMapApp} from '@/trovik/core/phone/positions';
import {SectionTitle} from '@/trovik/core/widgets/SectionTitle';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';

interface Props {
  outletNumber: string;
  latitude: number | string;
  longitude: number | string;
}

const ICON = scaled(20);

/** Links that call a retailer, and that open directions in the phone's map app. */
export const VisitRetailerOutletCard = ({outletNumber, latitude, longitude}: Props) => (
  <View>
    <SectionTitle>{CommonConst.VISIT_RET_OUTLET}</SectionTitle>
    <Card row gap={0} style={styles.ways}>
      <Link
        accessibilityRole="button"
        title={CommonConst.CALL_RETAILER}
        size={14}
        icon={callIcon(COLORS.color_075EE8, ICON, ICON)}
        onPress={() => {
          track(EventConst.TVK_C_TM_RET_CALL_BUTTON);
          void openLink(`tel:${outletNumber}`);
        }}
        style={styles.way}
      />
      <View style={styles.divider} />
      <Link
        accessibilityRole="button"
        title={CommonConst.GET_DIRECTIONS}
        size={14}
        icon={<Picture name="directions" size={ICON} color={COLORS.color_075EE8} />}
        onPress={() => {
          track(EventConst.TVK_C_TM_RET_DIRECTIONS_BUTTON);
          openMapApp(Number(latitude), Number(longitude));
        }}
        style={styles.way}
      />
    </Card>
  </View>
);

const styles = StyleSheet.create({
  ways: {padding: 0},
  way: {flex: 1, justifyContent: 'center', gap: 8, padding: 8},
  divider: {width: 1, height: 24, backgroundColor: COLORS.color_292C31},
});
