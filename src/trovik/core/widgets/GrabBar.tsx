import {Pressable, StyleSheet, View} from 'react-native';
import {COLORS} from '../look/colors';

/** The bar at the top of a bottom sheet that closes it. */
export const GrabBar = ({onClose}: {onClose: () => void}) => (
  <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={onClose} style={styles.area}>
    <View style={styles.bar} />
  </Pressable>
);

const styles = StyleSheet.create({
  area: {alignSelf: 'center', padding: 20},
  bar: {width: 60, height: 8, borderRadius: 4, backgroundColor: COLORS.color_D9D9D9},
});
