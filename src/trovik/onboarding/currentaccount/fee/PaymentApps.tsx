import {StyleSheet} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {Cont} from '../common/tables/Cont';

const apps: [name: string, picture: PictureName][] = [
  [Cont.Vantor, 'bankApp'],
  [Cont.Phone_Pe, 'paymentApp'],
  [Cont.Paytm, 'paymentApp'],
  [Cont.GPay, 'paymentApp'],
];

/**
 * Examples of apps that the customer can pay with. They open nothing, so a screen reader must not call them buttons.
 */
export const PaymentApps = () => (
  <Row gap={4} align="flex-start">
    {apps.map(([name, picture]) => (
      <Touch key={name} accessibilityRole="none" style={styles.badge}>
        <Picture name={picture} size={32} />
        <Txt size={12} align="center">
          {name}
        </Txt>
      </Touch>
    ))}
  </Row>
);

const styles = StyleSheet.create({badge: {flex: 1, alignItems: 'center', gap: 4}});
