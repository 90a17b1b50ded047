import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Banner} from '@/shared/ui/Banner';
import {Card} from '@/shared/ui/Card';
import {LoadingRing} from '@/shared/ui/LoadingRing';
import {Column} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Span, Txt, type TxtProps} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {SuccessTick} from '@/trovik/assets/SuccessTick';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {DualButtonWrapper} from '@/trovik/core/widgets/DualButtonWrapper';
import {Logo} from '@/trovik/core/widgets/Logo';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {Backdrop} from '../widgets/Backdrop';
import {readBindingTexts} from './bindingTexts';
import {SimRow} from './SimRow';
import {useSimBinding} from './useSimBinding';

/** Registers the phone for the agent's number, by an SMS from its SIM card. */
export function SimAuthenticationWrapper({route: {params}}: ScreenProps<'simauthentication'>) {
  const {height} = useWindowDimensions();
  const binding = useSimBinding(params.vmnResp);
  const {stage, sims, chosen} = binding;
  const {title, steps, getOperatorLogo} = readBindingTexts(binding.config, params.mobileNo);

  const contents: Record<typeof stage, () => ReactNode> = {
    selection: () => (
      <>
        <Message>{title}</Message>
        {sims.map(sim => (
          <SimRow
            key={sim.id}
            sim={sim}
            logo={getOperatorLogo(sim.operatorName)}
            selected={sim.id === chosen?.id}
            onPress={() => binding.choose(sim)}
          />
        ))}
        <MyButtonPaper title={CommonConst.SEND_SMS_LABEL} onPress={binding.onSimSelectionHandler} />
      </>
    ),
    prompt: () => (
      <>
        <Sign name="sms" />
        <Message>{title}</Message>
        <MyButtonPaper title={CommonConst.SEND_SMS_LABEL} onPress={binding.onPromptHandler} />
      </>
    ),
    confirmation: () => (
      <>
        <Sign name="simConfirmation" />
        <Message>
          {CommonConst.SIM_AUTH_CONFIRMATION_MSG_1}
          <Span weight="bold">{CommonConst.YES_BTN_LABEL}</Span>
          {CommonConst.SIM_AUTH_CONFIRMATION_MSG_2}
        </Message>
        <DualButtonWrapper
          leftButton={{label: CommonConst.NO_BTN_LABEL, onPress: binding.onRejectConfirmation}}
          rightButton={{label: CommonConst.YES_BTN_LABEL, onPress: binding.registerSMSToken}}
        />
      </>
    ),
    sending: () => <Step picture={<Sign name="sms" />} label={steps.sending} />,
    verifying: () => <Step picture={<Ring name="simVerification" />} label={steps.verifying} />,
    securing: () => <Step picture={<Ring name="simSecurity" />} label={steps.securing} />,
    success: () => (
      <>
        <View style={styles.symbol}>
          <SuccessTick size={100} />
        </View>
        <Message>{CommonConst.SIM_AUTH_SUCCESS_MSG}</Message>
        <MyButtonPaper title={CommonConst.LOG_IN_LABEL} onPress={binding.loginHandler} />
      </>
    ),
  };

  return (
    <Screen ground="white" contentStyle={styles.page}>
      <Backdrop height={height * 0.4}>
        <Logo inverse />
      </Backdrop>
      <Column gap={16} style={styles.column}>
        <Card gap={16} style={styles.card}>
          {sims.length > 0 && contents[stage]()}
        </Card>
        {binding.isBusy && (
          <Banner icon={<Picture name="information" size={20} />}>
            {CommonConst.SIM_AUTH_DICLAIMER_MSG}
          </Banner>
        )}
      </Column>
    </Screen>
  );
}

const Message = (props: TxtProps) => <Txt size={16} align="center" {...props} />;

const Sign = ({name}: {name: PictureName}) => <Picture name={name} size={80} style={styles.symbol} />;

const Ring = ({name}: {name: PictureName}) => (
  <Column align="center" justify="center">
    <LoadingRing size={160} />
    <Picture name={name} size={80} style={styles.ringCentre} />
  </Column>
);

const Step = ({picture, label}: {picture: ReactNode; label: string}) => (
  <>
    {picture}
    <Column live>
      <Message>{label}</Message>
    </Column>
  </>
);

const styles = StyleSheet.create({
  page: {maxWidth: '100%', gap: 0, padding: 0},
  column: {width: '100%', maxWidth: 480, marginTop: -88, padding: 16, alignSelf: 'center'},
  card: {minHeight: 240, padding: 16, justifyContent: 'center'},
  symbol: {alignSelf: 'center'},
  ringCentre: {position: 'absolute'},
});
