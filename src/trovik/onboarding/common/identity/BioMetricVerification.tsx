import {View} from 'react-native';
import {track} from '@/shared/track';
import {FieldError} from '@/shared/ui/FieldError';
import {Link} from '@/shared/ui/Link';
import {Column} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {MaskedTextInput} from '@/trovik/core/widgets/MaskedTextInput';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {FixedDeclarationList} from '../authentication/FixedDeclarationList';
import {CaptureButton} from '../capture/CaptureButton';
import {FaceAuthentication} from '../capture/FaceAuthentication';
import {type BioMetricVerificationProps, useBioMetricVerification} from './useBioMetricVerification';

function showVidHelp() {
  track(EventConst.TrovikOnboarding_Pg4AadhaarVerification_GenerateVID);
  dispatch.showVIDPopup(true);
}

/** The Aadhaar identity check of an agent who signs up, or of a retailer whom an agent onboards. */
export function BioMetricVerification(props: BioMetricVerificationProps) {
  const {declarations, number, enterNumber, deviceMessage, faceError, onProceedClickHandler} =
    useBioMetricVerification(props);
  const faceAuthSuccess = useAppState('faceAuthSuccess');
  const biometricSuccess = useAppState('biometricSuccess');
  return (
    <Column gap={12}>
      <FixedDeclarationList declarations={declarations} required />

      <View>
        <MaskedTextInput
          label="Enter Aadhaar number/Virtual ID*"
          secret="number"
          text={number}
          onChange={enterNumber}
          disabled={!declarations.isComplete}
          keyboardType="number-pad"
          maxLength={16}
          contextMenuHidden
          caretHidden
          eyeEvent={EventConst.TrovikOnboarding_Pg4AadhaarVerification_ViewAadhaarNumber}
        />
        <Link title="How to generate VID?" align="flex-end" onPress={showVidHelp} />
      </View>

      <FaceAuthentication
        faceAuthSuccess={faceAuthSuccess}
        error={faceError}
        onPress={() => onProceedClickHandler('FACE_AUTHENTICATION')}
      />
      <CaptureButton
        picture="fingerprint"
        label="Fingerprint"
        isDone={biometricSuccess}
        onPress={() => onProceedClickHandler('BIOMETRIC_AUTHENTICATION')}
      />
      <Txt align="center">{MessageConst.PLACE_YOUR_FINGER}</Txt>
      <FieldError text={deviceMessage} align="center" keepsPlace />
    </Column>
  );
}
