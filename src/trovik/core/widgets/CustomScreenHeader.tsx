import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {ScreenTitle} from '@/shared/ui/ScreenTitle';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {COLORS} from '../look/colors';
import {BackArrow} from './BackArrow';

interface Props {
  title: string;
  onBackPress: () => void;
  subHeader?: string;
  RightICon?: ComponentType;
  /** The name of the right icon, for screen readers. */
  rightLabel?: string;
  RightIconPress?: () => void;
}

/** For a screen that renders its header itself. `Root` already keeps it below the status bar. */
export const CustomScreenHeader = ({
  title,
  onBackPress,
  subHeader,
  RightICon,
  rightLabel,
  RightIconPress,
}: Props) => (
  <Row gap={0} style={styles.bar}>
    <View style={styles.side}>
      <BackArrow onPress={onBackPress} />
    </View>
    <Column fill gap={0}>
      <ScreenTitle size={20} weight="bold" color={COLORS.black} align="center" numberOfLines={2}>
        {title}
      </ScreenTitle>
      {!!subHeader && (
        <Txt size={12} align="center">
          {subHeader}
        </Txt>
      )}
    </Column>
    {RightICon ? (
      <Touch accessibilityLabel={rightLabel} onPress={RightIconPress} style={[styles.side, styles.end]}>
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
