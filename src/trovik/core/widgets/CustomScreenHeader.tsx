import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {Column, Row} from '../../../shared/ui/layout';
import {Touch} from '../../../shared/ui/Touch';
import {Heading, Txt} from '../../../shared/ui/Txt';
import {GUTTER} from '../../../shared/ui/tokens';
import {COLORS} from '../look/colors';
import {BackArrow} from './BackArrow';

interface Props {
  title: string;
  onBackPress: () => void;
  subHeader?: string;
  /** A picture with a label, which names the button. */
  RightICon?: ComponentType;
  RightIconPress?: () => void;
}

/** The header that a screen draws itself. The shell keeps the room under the status bar free. */
export const CustomScreenHeader = ({title, onBackPress, subHeader, RightICon, RightIconPress}: Props) => (
  <Row gap={0} style={styles.bar}>
    <View style={styles.side}>
      <BackArrow onPress={onBackPress} />
    </View>
    <Column fill gap={0}>
      <Heading size={20} weight="bold" color={COLORS.black} align="center" numberOfLines={2}>
        {title}
      </Heading>
      {!!subHeader && (
        <Txt size={12} align="center">
          {subHeader}
        </Txt>
      )}
    </Column>
    {RightICon ? (
      <Touch onPress={RightIconPress} style={[styles.side, styles.end]}>
        <RightICon />
      </Touch>
    ) : (
      <View style={styles.side} />
    )}
  </Row>
);

const styles = StyleSheet.create({
  bar: {minHeight: 70, paddingVertical: 4},
  side: {width: '17%', alignItems: 'flex-start'},
  end: {alignItems: 'flex-end', paddingRight: GUTTER},
});
