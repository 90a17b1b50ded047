import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Column} from './layout';
import {Txt} from './Txt';

interface Props {
  text?: string;
  picture?: ReactNode;
  /** Rendered below the text, such as a button that helps. */
  children?: ReactNode;
}

/** Rendered where there is no content to show. */
export const Empty = ({text, picture, children}: Props) => (
  <Column live gap={16} align="center" justify="center" style={styles.place}>
    {picture}
    <Txt size={16} tone="muted" align="center">
      {text}
    </Txt>
    {children}
  </Column>
);

const styles = StyleSheet.create({
  place: {flexGrow: 1, padding: 24},
});
