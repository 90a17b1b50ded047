import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {FieldError} from '@/shared/ui/FieldError';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {StepConsentList} from '../common/consents/StepConsentList';
import {Cont} from '../common/tables/Cont';
import {ErrorLines} from '../common/widgets/ErrorLines';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {AadhaarHelp} from './AadhaarHelp';
import {useDocumentScreen} from './useDocumentScreen';

/** Asks for the customer's PAN and Aadhaar number or VID. */
export function DocumetScreen({route: {params}}: ScreenProps<'DocumentScreen'>) {
  const step = useDocumentScreen(params.mobileNumber);
  const {code, panError, aadhaarError} = step;
  return (
    <Screen
      ground="card"
      footer={
        <>
          <FieldError text={step.promoterError} align="center" />
          <ProceedButton disabled={!step.mayProceed} onPress={step.onProceedClickHandler} />
        </>
      }
    >
      <Column gap={4}>
        <CustomTextInput
          label={Cont.ENTER_PAN}
          look={textInputLook}
          text={step.pan}
          error={panError !== undefined}
          onChange={step.enterPan}
          secureTextEntry
          autoCapitalize="characters"
          maxLength={10}
        />
        {panError !== undefined && <ErrorLines code={code} message={panError} />}
      </Column>
      <Column gap={4}>
        <CustomTextInput
          label={Cont.ENTER_AADHAR}
          look={textInputLook}
          text={step.aadhaar}
          error={aadhaarError !== undefined}
          onChange={step.enterAadhaar}
          secureTextEntry
          keyboardType="number-pad"
          maxLength={16}
          contextMenuHidden
          caretHidden
        />
        {aadhaarError !== undefined && <ErrorLines code={code} message={aadhaarError} />}
        <AadhaarHelp />
      </Column>
      <StepConsentList consents={step.consents} />
    </Screen>
  );
}
