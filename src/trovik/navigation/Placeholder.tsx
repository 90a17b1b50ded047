import {StyleSheet, Text, View} from 'react-native';

/** Stands where a screen isn't built yet. */
export const Placeholder = () => (
  <View style={styles.screen}>
    <Text>This screen is not available yet.</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
});
