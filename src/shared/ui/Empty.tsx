import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Txt} from './Txt';

interface Props {
  text?: string;
  picture?: ReactNode;
  /** What can be done about it. */
  children?: ReactNode;
}

/** In place of content that isn't there. */
export const Empty = ({text, picture, children}: Props) => (
  <View accessibilityLiveRegion="polite" collapsable={false} style={styles.place}>
    {picture}
    <Txt size={16} tone="muted" align="center">
      {text}
    </Txt>
    {children}
  </View>
);

const styles = StyleSheet.create({
  place: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24},
});
