import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonRow} from '@/shared/ui/Button';
import {Row} from '@/shared/ui/layout';
import {GREATEST_WIDTH} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';

interface Props {
  /** On the left of the tool bar. */
  choices: ReactNode;
  /** On the right of the tool bar. */
  tools: ReactNode;
  /** In the bar at the bottom. */
  buttons: ReactNode;
  /** Rendered above everything else. */
  overlay?: ReactNode;
  children: ReactNode;
}

/** The layout that the map and its lists share. */
export const Frame = ({choices, tools, buttons, overlay, children}: Props) => (
  <View style={styles.page}>
    <Row gap={0} style={styles.toolBar}>
      <Row fill gap={0}>
        {choices}
      </Row>
      {tools}
    </Row>
    <View style={styles.content}>{children}</View>
    {!!buttons && (
      <View style={styles.foot}>
        <ButtonRow>{buttons}</ButtonRow>
      </View>
    )}
    {overlay}
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: COLORS.screenBackground},
  toolBar: {
    paddingLeft: 8,
    paddingRight: 4,
    borderBottomWidth: 1,
    borderColor: COLORS.grey89,
    backgroundColor: COLORS.lightestGrey,
  },
  content: {flex: 1},
  // Makes the bar as wide as the cards of the lists.
  foot: {
    width: '100%',
    maxWidth: GREATEST_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
});
