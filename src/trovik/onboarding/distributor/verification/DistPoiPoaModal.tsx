import {ButtonRow} from '@/shared/ui/Button';
import {Dialog} from '@/shared/ui/Dialog';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import type {Question} from './useVerification';

/** Shown when a check has found a problem. The user can continue, if the bank allows it, or cancel the application. */
export const DistPoiPoaModal = ({message, flag, onContinue, onCancel}: Question) => (
  <Dialog
    head={<Picture name="warning" size={48} />}
    buttons={
      <ButtonRow>
        {String(flag) === 'true' && <AppButton title={text.CONTINUE_LABEL} onPress={onContinue} />}
        <AppButton
          title={flag ? text.CANCEL_APPLICATION : text.CANCEL_APPLICATION_LABEL}
          onPress={onCancel}
        />
      </ButtonRow>
    }
  >
    <Txt align="center">{message}</Txt>
  </Dialog>
);
