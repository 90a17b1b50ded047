import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {LoadingRing} from './LoadingRing';
import {Column} from './layout';
import {scaleSize} from './scaling';
import {plainSkin} from './skin';

const DISC = scaleSize(100);

interface Props {
  loading: boolean;
  /** What the loader covers. A screen reader can't reach it meanwhile. */
  children: ReactNode;
}

/** Covers its screen, but not the header, so that the user can still go back. */
export const ProgressHUD = ({loading, children}: Props) => (
  <View style={styles.screen}>
    {/* Not collapsable: otherwise Android removes this view between two loads, and a field loses the focus. */}
    <View aria-hidden={loading} collapsable={false} style={styles.screen}>
      {children}
    </View>
    {/* This view exists before the ring appears, because Android announces only what changes within such a view. */}
    <Column live style={loading && styles.cover}>
      {loading && (
        <View style={styles.disc}>
          <LoadingRing size={DISC / 2} color={plainSkin.button.fill} />
        </View>
      )}
    </Column>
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
