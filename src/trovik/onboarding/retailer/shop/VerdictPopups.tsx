// The popups for the three results of the automated photo check. They don't close themselves: the callbacks must do it.
import {useTimeout} from '@/shared/hooks/useTimeout';
import {Banner} from '@/shared/ui/Banner';
import {Dialog} from '@/shared/ui/Dialog';
import {Link} from '@/shared/ui/Link';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {SuccessTick} from '@/trovik/assets/SuccessTick';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {CaptionedWindow} from './CaptionedWindow';

/** Milliseconds: enough to see the tick and to read the message. */
const SUCCESS_SHOWN = 2000;

export function SuccessPopup({message, callback}: {message: string; callback: () => void}) {
  useTimeout(callback, SUCCESS_SHOWN);
  return (
    <CaptionedWindow caption={message}>
      <SuccessTick size={200} />
    </CaptionedWindow>
  );
}

interface RetryProps {
  remarks: string[];
  helpCallback: () => void;
  retryCallback: () => void;
  dismissCallback: () => void;
}

export const RetryPopup = ({remarks, helpCallback, retryCallback, dismissCallback}: RetryProps) => (
  <Dialog
    head={<Picture name="noEntry" size={56} />}
    title={MessageConst.SHOP_PHOTO_VERIFICATION_FAILED}
    onClose={dismissCallback}
    onBack={dismissCallback}
    buttons={<AppButton title={OnboardingConst.RETRY} onPress={retryCallback} />}
  >
    <Banner mood="error" icon={<Picture name="alert" />}>
      {remarks.map(remark => `${remarks.length > 1 ? '●' : ''} ${remark}`).join('\n')}
    </Banner>
    <Link title={MessageConst.NEED_MORE_HELP} align="center" onPress={helpCallback} />
  </Dialog>
);

export const FailedPopup = ({message, dismissCallback}: {message: string; dismissCallback: () => void}) => (
  <Dialog
    head={<Picture name="noEntry" size={56} />}
    buttons={<AppButton title="OK" onPress={dismissCallback} />}
  >
    <Txt size={16} align="center">
      {message}
    </Txt>
  </Dialog>
);
