import type {ReactNode} from 'react';
import {FieldError} from '@/shared/ui/FieldError';
import {Column, Divider} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {CaptureButton} from '../capture/CaptureButton';
import {FaceAuthentication} from '../capture/FaceAuthentication';
import type {Authentication} from './useAuthentication';

interface Props {
  authentication: Authentication;
  /** The declarations. */
  children: ReactNode;
}

export function AuthenticationScreen({authentication, children}: Props) {
  const {face, finger, deviceMessage, startCapture} = authentication;
  return (
    <Screen ground="card">
      {children}
      <Divider />
      {face && <FaceAuthentication {...face} onPress={() => startCapture('FACE_AUTHENTICATION')} />}
      <Column>
        <CaptureButton
          {...finger}
          picture="fingerprint"
          label="Fingerprint"
          onPress={() => startCapture('BIOMETRIC_AUTHENTICATION')}
        />
        <Txt align="center">{OnboardingConst.PLACE_FINGER_ON_BIOMETRIC}</Txt>
        <FieldError text={deviceMessage} align="center" keepsPlace />
      </Column>
    </Screen>
  );
}
