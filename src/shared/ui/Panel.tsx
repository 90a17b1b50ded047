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

interface Props extends PanelProps {
  /** A title stands above the panel: the content begins below it, and not in the middle of a high sheet. */
  underTitle?: boolean;
}

/** The inside of a dialog or sheet: a title, content that scrolls, buttons. */
export const Panel = ({title, underTitle, buttons, children}: Props) => (
  <>
    <Scroll style={styles.scroll} contentStyle={[styles.content, !underTitle && styles.middle]}>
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
  content: {gap: 12, paddingHorizontal: GUTTER, paddingTop: 8, paddingBottom: GUTTER},
  middle: {justifyContent: 'center'},
  buttons: {gap: 8, paddingHorizontal: GUTTER, paddingTop: 4, paddingBottom: GUTTER},
});
