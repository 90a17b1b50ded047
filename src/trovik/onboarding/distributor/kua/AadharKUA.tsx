import {FieldError} from '@/shared/ui/FieldError';
import {Link} from '@/shared/ui/Link';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {CaptureButton} from '@/trovik/onboarding/common/capture/CaptureButton';
import {ConsentList} from '@/trovik/onboarding/common/consents/ConsentList';
import {FormField} from '@/trovik/onboarding/common/form/FormField';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {DistPoiPoaModal} from '../verification/DistPoiPoaModal';
import {AadharVerificationRetryModal} from '../verification/ProgressModals';
import {useAadharKua} from './useAadharKua';

/** The Aadhaar e-KYC: first the number, then declarations and a fingerprint. */
export function AadharKUA() {
  const {form, isSaved, consents, deviceMessage, verification, verifyNumber, takeFinger} = useAadharKua();
  const biometricSuccess = useAppState('biometricSuccess');
  return (
    <Screen ground="card">
      <FormField
        form={form}
        name="number"
        label={text.AADHAR_NUMBER}
        required
        secureTextEntry
        keyboardType="number-pad"
        maxLength={16}
        disabled={isSaved}
        end={!isSaved && <Link atEnd title={text.VERIFY} onPress={verifyNumber} />}
      />
      {isSaved ? (
        <>
          <ConsentList consents={consents} group={text.CONSENT_TYPE_KUA} />
          <Txt align="center" weight="medium">
            {text.PLACE_FINGER_ON_BIOMETRIC}
          </Txt>
          <CaptureButton
            picture="fingerprint"
            label="Fingerprint"
            isDone={biometricSuccess}
            onPress={takeFinger}
          />
          <FieldError text={deviceMessage} align="center" />
        </>
      ) : (
        <Link title="How to generate VID?" align="flex-start" onPress={() => dispatch.showVIDPopup(true)} />
      )}

      {verification.pending && <AadharVerificationRetryModal />}
      {verification.question && <DistPoiPoaModal {...verification.question} />}
    </Screen>
  );
}
