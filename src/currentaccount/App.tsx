import {StyleSheet, Text, View} from 'react-native';

/** What the merchant and retailer apps open by screen name. */
export const App = () => (
  <View style={styles.screen}>
    <Text>This service is not available yet.</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
});
