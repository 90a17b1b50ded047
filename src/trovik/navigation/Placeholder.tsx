import {useNavigation} from '@react-navigation/native';
import {StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import {MyButtonPaper} from '../core/widgets/MyButtonPaper';

/** Stands where a screen isn't built yet. Not every route has a header to leave by. */
export function Placeholder() {
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>This screen is not available yet.</Text>
      {navigation.canGoBack() && <MyButtonPaper title="Go back" onPress={navigation.goBack} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', gap: 24, padding: 24},
  text: {
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 16,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
});
