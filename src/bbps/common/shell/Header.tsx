import {StyleSheet, View} from 'react-native';
import type {HeaderProps} from '@/shared/navigation/HostStack';
import {ScreenTitle} from '@/shared/ui/ScreenTitle';
import {TARGET} from '@/shared/ui/tokens';
import {BackButton} from './BackButton';
import {Colors} from './tokens';

export const Header = ({title, goBack}: HeaderProps) => (
  <View style={styles.bar}>
    <BackButton onPress={goBack} />
    {!!title && (
      <ScreenTitle fill weight="bold" color={Colors.COLOR_424242} align="center" numberOfLines={2}>
        {title}
      </ScreenTitle>
    )}
  </View>
);

const EDGE = 4;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: 4,
    paddingLeft: EDGE,
    // This padding is as wide as the arrow, so that the title stands in the middle.
    paddingRight: EDGE + TARGET,
    backgroundColor: Colors.WHITE,
    boxShadow: `1px 5px 6px ${Colors.COLOR_E2E2E2}B3`,
  },
});
