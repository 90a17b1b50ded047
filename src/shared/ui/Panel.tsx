import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {IsImpatient, useImpatience} from './impatience';
import {Scroll} from './Scroll';
import {Heading} from './Txt';
import {GUTTER} from './tokens';

export interface PanelProps {
  title?: string;
  /** Stay in view, however long the content is. */
  buttons?: ReactNode;
  children?: ReactNode;
}

/** The inside of a dialog or sheet: a title, content that scrolls, buttons. */
export const Panel = ({title, buttons, children}: PanelProps) => (
  <>
    <Scroll style={styles.scroll} contentStyle={styles.content}>
      {!!title && (
        <Heading size={18} align="center">
          {title}
        </Heading>
      )}
      {children}
    </Scroll>
    {!!buttons && <PanelButtons>{buttons}</PanelButtons>}
  </>
);

/** They ignore taps that began before they came up: nobody has read yet what they do. */
export const PanelButtons = ({children}: {children: ReactNode}) => (
  <IsImpatient value={useImpatience()}>
    <View style={styles.buttons}>{children}</View>
  </IsImpatient>
);

const styles = StyleSheet.create({
  scroll: {flexGrow: 1, flexShrink: 1},
  content: {
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: GUTTER,
    paddingTop: 8,
    paddingBottom: GUTTER,
  },
  buttons: {gap: 8, paddingHorizontal: GUTTER, paddingTop: 4, paddingBottom: GUTTER},
});
