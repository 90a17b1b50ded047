import {StyleSheet, Text, useWindowDimensions} from 'react-native';
import {COLORS} from '../../core/look/colors';

/** The message under a field. It keeps its place while there is none, so that nothing jumps. */
export function FieldError({text = ''}: {text?: string}) {
  const {height} = useWindowDimensions();
  return (
    <Text accessibilityLiveRegion="polite" style={[styles.text, {minHeight: height * 0.03}]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {paddingHorizontal: 16, fontSize: 14, lineHeight: 19, color: COLORS.red},
});
