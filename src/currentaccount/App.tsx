import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {StyleSheet, Text, View} from 'react-native';
import {navigationRef} from './navigationRef';

/** What the host hands over when it starts this root. */
export interface LaunchData {
  screenName?: string;
  screenData?: string;
}

const Stack = createNativeStackNavigator();

/** What the merchant and retailer apps open by screen name. */
export const App = (_: LaunchData) => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name="Placeholder" component={Placeholder} />
    </Stack.Navigator>
  </NavigationContainer>
);

const Placeholder = () => (
  <View style={styles.screen}>
    <Text>This service is not available yet.</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
});
