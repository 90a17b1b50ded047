import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Txt} from './Txt';

interface Props {
  text?: string;
  picture?: ReactNode;
  /** Rendered below the text, such as a button that helps. */
  children?: ReactNode;
}

/** Rendered where there is no content to show. */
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
