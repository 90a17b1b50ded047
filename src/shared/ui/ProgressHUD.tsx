import {StyleSheet, View} from 'react-native';
import {LoadingRing} from './LoadingRing';
import {scaleSize} from './scaling';
import {plainSkin} from './skin';

const DISC = scaleSize(100);

/** Covers its screen, but not the header: the way back stays open. */
export const ProgressHUD = ({loading}: {loading: boolean}) =>
  loading && (
    <View style={[StyleSheet.absoluteFill, styles.centre, styles.backdrop]}>
      <View style={[styles.centre, styles.disc]}>
        <LoadingRing size={DISC / 2} color={plainSkin.button.fill} />
      </View>
    </View>
  );

const styles = StyleSheet.create({
  centre: {alignItems: 'center', justifyContent: 'center'},
  backdrop: {backgroundColor: '#00000055'},
  disc: {width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: plainSkin.colors.surface},
});
