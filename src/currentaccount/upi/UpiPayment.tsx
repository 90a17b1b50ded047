import type {LucideIcon} from 'lucide-react-native';
import Landmark from 'lucide-react-native/icons/landmark';
import QrCode from 'lucide-react-native/icons/qr-code';
import Smartphone from 'lucide-react-native/icons/smartphone';
import SmartphoneNfc from 'lucide-react-native/icons/smartphone-nfc';
import type {ReactNode} from 'react';
import {openLink} from '@/device/links';
import {settings} from '@/settings';
import {Card} from '@/shared/ui/Card';
import {Link} from '@/shared/ui/Link';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {Color} from '../look/theme';
import {Emblem} from '../widgets/Emblem';

/** Explains how the account is linked in the bank's consumer app. */
export const UpiPayment = () => (
  <Screen>
    <Card gap={16}>
      <Column gap={12} align="center">
        <Emblem Icon={SmartphoneNfc} size={64} />
        <Heading align="center">{Cont.upi_link_bank_acc_heading}</Heading>
      </Column>
      <Step Icon={Smartphone} text={Cont.upi_link_bank_acc_process_one}>
        <Link title={Cont.click_here} onPress={() => openLink(settings.pages.upi_know_more)} />
      </Step>
      <Step Icon={QrCode} text={Cont.upi_link_bank_acc_process_two} />
      <Step Icon={Landmark} text={Cont.upi_link_bank_acc_process_three} />
      <Divider />
      <Txt size={12} color={Color.SLIGHT_GREY}>
        {Cont.upi_bottom_text}
      </Txt>
    </Card>
  </Screen>
);

const Step = ({Icon, text, children}: {Icon: LucideIcon; text: string; children?: ReactNode}) => (
  <Row gap={12} align="flex-start">
    <Emblem Icon={Icon} />
    <Column fill gap={0} align="flex-start">
      <Txt>{text}</Txt>
      {children}
    </Column>
  </Row>
);
