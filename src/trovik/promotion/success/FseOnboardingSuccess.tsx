import {StyleSheet} from 'react-native';
import {useOnFirstShow} from '../../../shared/hooks/useOnShow';
import {Screen} from '../../../shared/ui/Screen';
import {Txt} from '../../../shared/ui/Txt';
import {Picture} from '../../assets/pictures';
import type {ScreenProps} from '../../core/navigation/routeTypes';
import {MyButtonPaper} from '../../core/widgets/MyButtonPaper';
import {CommonConst} from '../../texts/CommonConst';
import {useProceed} from '../useProceed';
import {redirectToForgetMpin} from './forgetMpin';

export function FseOnboardingSuccess({navigation}: ScreenProps) {
  useOnFirstShow(redirectToForgetMpin);
  const leave = useProceed(() => navigation.popToTop());
  return (
    <Screen ground="card" contentStyle={styles.page} footer={<MyButtonPaper title="OK" onPress={leave} />}>
      <Picture name="tick" size={88} />
      <Txt size={16} align="center">
        {CommonConst.FSE_ONBOARDING_SUCCESS}
      </Txt>
    </Screen>
  );
}

const styles = StyleSheet.create({page: {alignItems: 'center', gap: 24, paddingTop: 48}});
