import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {LoadingRing} from './LoadingRing';
import {scaleSize} from './scaling';
import {plainSkin} from './skin';

const DISC = scaleSize(100);

interface Props {
  loading: boolean;
  /** What it covers, which a screen reader doesn't reach meanwhile. */
  children: ReactNode;
}

/** Covers its screen, but not the header: the way back stays open. */
export const ProgressHUD = ({loading, children}: Props) => (
  <View style={styles.screen}>
    {/* Flattened away between two loads, it would take the focus from its fields. */}
    <View aria-hidden={loading} collapsable={false} style={styles.screen}>
      {children}
    </View>
    {/* It stands there, empty, before the ring comes: Android tells only what changes in it. */}
    <View accessibilityLiveRegion="polite" collapsable={false} style={loading && styles.cover}>
      {loading && (
        <View style={styles.disc}>
          <LoadingRing size={DISC / 2} color={plainSkin.button.fill} />
        </View>
      )}
    </View>
  </View>
);

const centred = {alignItems: 'center', justifyContent: 'center'} as const;

const styles = StyleSheet.create({
  screen: {flex: 1},
  cover: {...StyleSheet.absoluteFill, ...centred, backgroundColor: '#00000055'},
  disc: {
    ...centred,
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: plainSkin.colors.surface,
  },
});
