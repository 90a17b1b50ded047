import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import {StyleSheet, View} from 'react-native';
import type {HeaderProps} from '@/shared/navigation/HostStack';
import {Row} from '@/shared/ui/layout';
import {ScreenTitle} from '@/shared/ui/ScreenTitle';
import {IconButton} from '@/shared/ui/Touch';
import {TARGET} from '@/shared/ui/tokens';
import {Color} from '../look/theme';

export const CustomHeader = ({title, goBack}: HeaderProps) => (
  <Row gap={0} style={styles.bar}>
    <IconButton label="Back" onPress={goBack}>
      <ArrowLeft size={28} color={Color.BLACK} />
    </IconButton>
    <ScreenTitle size={20} weight="bold" align="center" style={styles.title}>
      {title}
    </ScreenTitle>
    <View style={styles.counterweight} />
  </Row>
);

const styles = StyleSheet.create({
  bar: {minHeight: 56, paddingHorizontal: 4, backgroundColor: Color.LIGHT_GREY},
  title: {flexGrow: 1, flexShrink: 0, maxWidth: '84%'},
  // This is as wide as the arrow, so that the title is in the middle. It shrinks before a large title wraps.
  counterweight: {width: TARGET, flexShrink: 1},
});
