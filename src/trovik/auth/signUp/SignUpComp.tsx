import {type ComponentType, useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Column} from '@/shared/ui/layout';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import type {SignupScreen} from '@/trovik/core/state/areas/signUp';
import {useAppState} from '@/trovik/core/state/store';
import {useReturnToLogin} from '../useReturnToLogin';
import {AuthFrame} from '../widgets/AuthFrame';
import {AadharDetails} from './AadharDetails';
import {AgentIdentityCheck} from './AgentIdentityCheck';
import {CreatePassword} from './CreatePassword';
import {FetchMobileNumber} from './FetchMobileNumber';
import {FetchOtp} from './FetchOtp';
import {UploadProfilePicture} from './UploadProfilePicture';
import {resetFlow, type StepProps, signUpFlow} from './wizardFlows';

const steps: Record<SignupScreen['screen'], ComponentType<StepProps>> = {
  'SCREEN-1': FetchMobileNumber,
  'SCREEN-2': FetchOtp,
  'SCREEN-3': CreatePassword,
  'SCREEN-BIOMETRIC': AgentIdentityCheck,
  'SCREEN-AADHAR_DETAILS': AadharDetails,
  'SCREEN-4': UploadProfilePicture,
};

/** The bank has created a customer by now. After a failure the user tries these steps again. */
const pastTheStart: SignupScreen['screen'][] = ['SCREEN-BIOMETRIC', 'SCREEN-AADHAR_DETAILS', 'SCREEN-4'];

/** The wizard for an agent's sign-up and for a password reset. */
export function SignUpComp({route}: ScreenProps<'signup'>) {
  const {screen} = useAppState('signupScreen');
  const acceptedPassword = useRef<string>(undefined);
  useEffect(() => {
    // The password is only needed in its own step, and must not be used for the next applicant.
    if (screen !== 'SCREEN-3') acceptedPassword.current = undefined;
  }, [screen]);
  useReturnToLogin(
    () => pastTheStart.includes(screen) || (screen === 'SCREEN-3' && !!acceptedPassword.current),
  );
  const flow = route.params.fromScreen.toLowerCase() === 'signup' ? signUpFlow : resetFlow;
  const Step = steps[screen] ?? FetchMobileNumber;
  return (
    <AuthFrame description={resetFlow.steps.includes(screen) ? flow.label : undefined}>
      <Column style={styles.step}>
        <Step flow={flow} acceptedPassword={acceptedPassword} />
      </Column>
      <View style={styles.dots}>
        {flow.steps.map(step => (
          <View key={step} style={[styles.dot, step === screen && styles.currentDot]} />
        ))}
      </View>
    </AuthFrame>
  );
}

const styles = StyleSheet.create({
  step: {flexGrow: 1},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 10},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: COLORS.headerBackground},
  currentDot: {backgroundColor: '#508FF4'},
});
