import {FieldError} from '../../../../shared/ui/FieldError';
import {Link} from '../../../../shared/ui/Link';
import {Screen} from '../../../../shared/ui/Screen';
import {Txt} from '../../../../shared/ui/Txt';
import {dispatch, useAppState} from '../../../core/state/store';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {CaptureButton} from '../../common/capture/CaptureButton';
import {ConsentList} from '../../common/consents/ConsentList';
import {FormField} from '../../common/form/FormField';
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
