import {useWindowDimensions, View} from 'react-native';
import {useCountdown} from '@/shared/hooks/useCountdown';
import {Boundary} from '@/shared/ui/Boundary';
import {Column, Divider} from '@/shared/ui/layout';
import {Heading, Span, Txt} from '@/shared/ui/Txt';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {useDeadBackKey} from '../common/steps/useDeadBackKey';
import {Cont} from '../common/tables/Cont';
import type {Countdown} from '../common/waiting/CountdownRing';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {PaymentApps} from './PaymentApps';
import {QrCode} from './QrCode';
import {SuccessStatusPopUp} from './SuccessStatusPopUp';
import {useCharges} from './useCharges';

/** Shows the fee's QR code while the countdown runs: `Cont.seconds_100`. */
export function ChargesScreen() {
  useDeadBackKey();
  const {qr, prompt, countdown, isSuccessShown, onProceedClickHandler} = useCharges();
  const side = useWindowDimensions().height / 3;
  return (
    <CardContainer
      footer={
        <Boundary around="part" instead={<ProceedButton onPress={onProceedClickHandler} />}>
          <TimeToPay {...countdown} />
        </Boundary>
      }
    >
      {isSuccessShown && <SuccessStatusPopUp />}
      <Heading weight="regular" align="center">
        {Cont.Subscription_Plan_CA}
        <Span weight="bold">{qr?.planType}</Span>
      </Heading>
      <Divider />
      <Column gap={0} align="center">
        <Txt size={12} tone="muted">
          {Cont.annual_fee}
        </Txt>
        <Txt size={20} weight="bold" tone="success">
          {Cont.INR}
          {qr?.planAmount}
        </Txt>
        <View style={{height: side}}>{qr && <QrCode text={qr.qrString} size={side} />}</View>
        <Txt size={12} align="center">
          {Cont.Sub_Heading}
        </Txt>
      </Column>
      <PaymentApps />
      {!!prompt && (
        <Txt weight="medium" align="center">
          {prompt}
        </Txt>
      )}
    </CardContainer>
  );
}

function TimeToPay({seconds, ...countdown}: Countdown) {
  const {left} = useCountdown(seconds, {...countdown, restsWithApp: true});
  return (
    <Txt size={12} weight="bold" align="center">
      {Cont.paymentMsg.replace(Cont.time, String(left))}
    </Txt>
  );
}
