import type {ReactNode} from 'react';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {Detail} from '@/shared/ui/Detail';
import {Column} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {StepConsentList} from '../common/consents/StepConsentList';
import type {StepConsents} from '../common/consents/useConsentAnswers';
import {Cont} from '../common/tables/Cont';

interface Props {
  consents: StepConsents;
  mobileNumber: string;
  /** If missing, the number can't be changed. */
  enter?: (text: string) => void;
  isBusy: boolean;
  onProceedClickHandler: () => void;
  /** Rendered below the number. */
  children?: ReactNode;
}

/** The applicant's number and consents, and the button that asks for the OTP. */
export const LoginForm = ({
  mobileNumber,
  enter,
  consents,
  isBusy,
  onProceedClickHandler,
  children,
}: Props) => (
  <Screen
    ground="card"
    footer={
      <MyButtonPaper title={Cont.VERIFICATION_CODE_TEXT} disabled={isBusy} onPress={onProceedClickHandler} />
    }
  >
    <Column gap={4}>
      {enter ? (
        <CustomTextInput
          label={Cont.ENTER_MOBILE_NO_TEXT}
          look={textInputLook}
          text={mobileNumber}
          onChange={enter}
          maxLength={10}
          keyboardType="number-pad"
        />
      ) : (
        <Detail label={Cont.ENTER_MOBILE_NO_TEXT} value={mobileNumber} />
      )}
      {children}
    </Column>
    <StepConsentList consents={consents} />
  </Screen>
);
