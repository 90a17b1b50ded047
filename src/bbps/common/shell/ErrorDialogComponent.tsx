import {StyleSheet} from 'react-native';
import {Button} from '@/shared/ui/Button';
import {Sheet} from '@/shared/ui/Sheet';
import {Txt} from '@/shared/ui/Txt';
import {texts} from '../texts';
import {Spacing} from './tokens';

/** Only "OK" closes it. */
export const ErrorDialogComponent = ({text, okPressed}: {text: string; okPressed: () => void}) => (
  <Sheet buttons={<Button title={texts.ok} onPress={okPressed} />}>
    <Txt accessibilityRole="alert" size={16} align="center" style={styles.message}>
      {text}
    </Txt>
  </Sheet>
);

const styles = StyleSheet.create({
  message: {marginTop: Spacing.MARGIN_15, paddingHorizontal: Spacing.PADDING_20},
});
