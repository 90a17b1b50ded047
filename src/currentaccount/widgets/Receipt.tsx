import {format} from 'date-fns/format';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {useImpatience} from '@/shared/ui/impatience';
import {Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Cont} from '../constants/Cont';
import {Color} from '../look/theme';
import type {PaymentStatus} from '../routeTypes';
import {type DetailRow, DetailRows} from './DetailRows';

interface Props {
  status: PaymentStatus;
  banner: string;
  /** Rendered under the banner. */
  message?: string;
  heading: string;
  /** The details. Today's date is added below them. */
  rows: readonly DetailRow[];
  onDone: () => void;
}

const banners = {
  success: {Icon: CircleCheck, fill: Color.COLOR_228b22, ink: Color.WHITE},
  pending: {Icon: CircleAlert, fill: Color.COLOR_FFAB2F, ink: Color.BLACK},
  failure: {Icon: CircleX, fill: Color.COLOR_D50000, ink: Color.WHITE},
};

/** The result of a transfer or a sweep-in. */
export function Receipt({status, banner, message, heading, rows, onDone}: Props) {
  const [today] = useState(() => format(new Date(), Cont.DATE_DD_MMM_YYYY));
  // "SUBMIT" of the passcode was at the same spot.
  const isImpatient = useImpatience();
  const {Icon, fill, ink} = banners[status];
  return (
    <Screen footer={<MyButtonPaper title={Cont.DONE} onPress={() => !isImpatient() && onDone()} />}>
      <Row gap={12} style={[styles.banner, {backgroundColor: fill}]}>
        <Icon size={28} color={ink} />
        <Heading fill weight="bold" color={ink}>
          {banner}
        </Heading>
      </Row>
      {!!message && <Txt align="center">{message}</Txt>}
      <Card gap={12}>
        <Heading>{heading}</Heading>
        <DetailRows rows={[...rows, [Cont.Transaction_Date, today]]} />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({banner: {padding: 16, borderRadius: RADIUS.card}});
