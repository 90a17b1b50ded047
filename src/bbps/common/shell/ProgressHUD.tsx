import {StyleSheet, View} from 'react-native';
import {LoadingRing} from '../../../shared/ui/LoadingRing';
import {scaleSize} from '../../../shared/ui/scaling';
import {Colors} from './tokens';

const DISC = scaleSize(100);

/** Covers its screen, but not the header: the way back stays open. */
export const ProgressHUD = ({loading}: {loading: boolean}) =>
  loading && (
    <View style={[StyleSheet.absoluteFill, styles.centre, styles.backdrop]}>
      <View style={[styles.centre, styles.disc]}>
        <LoadingRing size={DISC / 2} color={Colors.COLOR_027bfc} />
      </View>
    </View>
  );

const styles = StyleSheet.create({
  centre: {alignItems: 'center', justifyContent: 'center'},
  backdrop: {backgroundColor: Colors.COLOR_00000055},
  disc: {width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: Colors.WHITE},
});
