import {openLink} from '@/device/links';
import {settings} from '@/settings';
import {Dialog} from '@/shared/ui/Dialog';
import {Link} from '@/shared/ui/Link';
import {Column, Divider} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '../look/colors';
import {dispatch} from '../state/store';

const steps = [
  "2. Enter your Aadhaar number, security code (captcha), and click on 'send OTP'. You will receive OTP on your UIDAI registered mobile number.",
  "3. After entering the OTP, you'll have the option to generate a new VID or retrieve the one you have already generated.",
  "4. On submitting, you'll receive the VID on your mobile number.",
];

const close = () => dispatch.showVIDPopup(false);

const openVidPage = () => {
  close();
  void openLink(settings.pages.vidGeneration);
};

/** Explains how to get a virtual ID, to use instead of the Aadhaar number. */
export const GenerateVID = () => (
  <Dialog title="How to generate VID" buttons={<MyButtonPaper title="Ok" onPress={close} />}>
    <Column gap={0}>
      <Txt>1. Go to VID generator on the UIDAI homepage, under Aadhaar services</Txt>
      <Link title="Click here to generate VID" color={COLORS.blue} onPress={openVidPage} />
    </Column>
    {steps.map(step => (
      <Column key={step} gap={12}>
        <Divider />
        <Txt>{step}</Txt>
      </Column>
    ))}
  </Dialog>
);
