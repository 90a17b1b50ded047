import KeyRound from 'lucide-react-native/icons/key-round';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import SmartphoneNfc from 'lucide-react-native/icons/smartphone-nfc';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {Emblem} from '../widgets/Emblem';

const tiles = [
  {title: Cont.ICON_KEY_TRANS_HISTORY, Icon: ReceiptText, route: 'TransactionHistory'},
  {title: Cont.ICON_KEY_MANAGE_PASS, Icon: KeyRound, route: 'ValidateUserData'},
  {title: Cont.ICON_KEY_UPI, Icon: SmartphoneNfc, route: 'UpiPayment'},
] as const;

/** The tiles, in two columns. */
export const ListViewOptions = ({open}: {open: (route: (typeof tiles)[number]['route']) => void}) => (
  <Row wrap gap={12} align="stretch" justify="space-between">
    {tiles.map(({title, Icon, route}) => (
      <Card key={route} onPress={() => open(route)} style={styles.tile}>
        <Emblem Icon={Icon} />
        <Txt size={12} align="center">
          {title}
        </Txt>
      </Card>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  tile: {width: '47.8%', alignItems: 'center', paddingVertical: 16},
});
