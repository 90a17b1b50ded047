import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {COLORS} from '../look/colors';

/** A white card that fills the space it is given. */
export const CardContainer = ({children}: {children: ReactNode}) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    margin: 10,
    padding: 10,
    borderRadius: 10,
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 6px #00000026',
  },
});
