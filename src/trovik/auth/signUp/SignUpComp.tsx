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
import {resetRoad, type StepProps, signUpRoad} from './roads';
import {UploadProfilePicture} from './UploadProfilePicture';

const steps: Record<SignupScreen['screen'], ComponentType<StepProps>> = {
  'SCREEN-1': FetchMobileNumber,
  'SCREEN-2': FetchOtp,
  'SCREEN-3': CreatePassword,
  'SCREEN-BIOMETRIC': AgentIdentityCheck,
  'SCREEN-AADHAR_DETAILS': AadharDetails,
  'SCREEN-4': UploadProfilePicture,
};

/** The bank has a customer by now: after a failure these steps are tried again. */
const pastTheStart: SignupScreen['screen'][] = ['SCREEN-BIOMETRIC', 'SCREEN-AADHAR_DETAILS', 'SCREEN-4'];

/** The wizard of an agent's sign-up and of the password reset. */
export function SignUpComp({route}: ScreenProps<'signup'>) {
  const {screen} = useAppState('signupScreen');
  const joinedWith = useRef<string>(undefined);
  useEffect(() => {
    // A password is kept for its own step alone, and is no other applicant's.
    if (screen !== 'SCREEN-3') joinedWith.current = undefined;
  }, [screen]);
  useReturnToLogin(() => pastTheStart.includes(screen) || (screen === 'SCREEN-3' && !!joinedWith.current));
  const road = route.params.fromScreen.toLowerCase() === 'signup' ? signUpRoad : resetRoad;
  const Step = steps[screen] ?? FetchMobileNumber;
  return (
    <AuthFrame description={resetRoad.steps.includes(screen) ? road.label : undefined}>
      <Column style={styles.step}>
        <Step road={road} joinedWith={joinedWith} />
      </Column>
      <View style={styles.dots}>
        {road.steps.map(step => (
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
