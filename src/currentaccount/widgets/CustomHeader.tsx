import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import {StyleSheet} from 'react-native';
import type {HeaderProps} from '../../shared/navigation/HostStack';
import {Row} from '../../shared/ui/layout';
import {IconButton} from '../../shared/ui/Touch';
import {Heading} from '../../shared/ui/Txt';
import {TARGET} from '../../shared/ui/tokens';
import {Color} from '../look/theme';

export const CustomHeader = ({title, goBack}: HeaderProps) => (
  <Row gap={0} style={styles.bar}>
    <IconButton label="Back" onPress={goBack}>
      <ArrowLeft size={28} color={Color.BLACK} />
    </IconButton>
    <Heading fill size={20} weight="bold" align="center">
      {title}
    </Heading>
  </Row>
);

const styles = StyleSheet.create({
  // As much room on the right as the arrow takes, so that the title stands in the middle.
  bar: {minHeight: 56, paddingLeft: 4, paddingRight: 4 + TARGET, backgroundColor: Color.LIGHT_GREY},
});
