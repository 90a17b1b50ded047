import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {LoadingRing, SuccessTick} from '../../assets/animations';
import {Picture, type PictureName} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import type {ScreenProps} from '../../core/navigation/routeTypes';
import {DualButtonWrapper} from '../../core/widgets/DualButtonWrapper';
import {dialogStyles} from '../../core/widgets/dialogStyles';
import {Logo} from '../../core/widgets/Logo';
import {MyButtonPaper} from '../../core/widgets/MyButtonPaper';
import {CommonConst} from '../../texts/CommonConst';
import {Backdrop} from '../widgets/Backdrop';
import {readBindingTexts} from './bindingTexts';
import {SimRow} from './SimRow';
import {useSimBinding} from './useSimBinding';

/** Binds the phone to the SIM card of the agent's number, by an SMS from that card. */
export function SimAuthenticationWrapper({route: {params}}: ScreenProps<'simauthentication'>) {
  const {height} = useWindowDimensions();
  const binding = useSimBinding(params.vmnResp);
  const {stage, sims, chosen} = binding;
  const {title, steps, getOperatorLogo} = readBindingTexts(binding.config, params.mobileNo);

  const contents: Record<typeof stage, () => ReactNode> = {
    selection: () => (
      <>
        <Text style={styles.title}>{title}</Text>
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
        <Text style={styles.title}>{title}</Text>
        <MyButtonPaper title={CommonConst.SEND_SMS_LABEL} onPress={binding.onPromptHandler} />
      </>
    ),
    confirmation: () => (
      <>
        <Sign name="simConfirmation" />
        <Text style={styles.title}>
          {CommonConst.SIM_AUTH_CONFIRMATION_MSG_1}
          <Text style={styles.strong}>{CommonConst.YES_BTN_LABEL}</Text>
          {CommonConst.SIM_AUTH_CONFIRMATION_MSG_2}
        </Text>
        <DualButtonWrapper
          leftButton={{
            label: CommonConst.NO_BTN_LABEL,
            onPress: binding.onRejectConfirmation,
            style: styles.no,
            textStyle: dialogStyles.outlinedLabel,
          }}
          rightButton={{
            label: CommonConst.YES_BTN_LABEL,
            onPress: binding.registerSMSToken,
            style: styles.yes,
            textStyle: dialogStyles.filledLabel,
          }}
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
        <Text style={styles.title}>{CommonConst.SIM_AUTH_SUCCESS_MSG}</Text>
        <MyButtonPaper title={CommonConst.LOG_IN_LABEL} onPress={binding.loginHandler} />
      </>
    ),
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Backdrop height={height * 0.4}>
        <Logo inverse />
      </Backdrop>
      <View style={styles.card}>{sims.length > 0 && contents[stage]()}</View>
      {binding.isBusy && (
        <View style={styles.disclaimer}>
          <Picture name="information" size={20} />
          <Text style={styles.disclaimerText}>{CommonConst.SIM_AUTH_DICLAIMER_MSG}</Text>
        </View>
      )}
    </ScrollView>
  );
}

const Sign = ({name}: {name: PictureName}) => <Picture name={name} size={80} style={styles.symbol} />;

const Ring = ({name}: {name: PictureName}) => (
  <View style={styles.ring}>
    <LoadingRing size={160} />
    <Picture name={name} size={80} style={styles.ringCentre} />
  </View>
);

const Step = ({picture, label}: {picture: ReactNode; label: string}) => (
  <>
    {picture}
    <Text accessibilityLiveRegion="polite" style={styles.title}>
      {label}
    </Text>
  </>
);

const text = {
  fontFamily: FONT_FAMILY.HeroNewRegular,
  fontSize: 16,
  lineHeight: 24,
  color: COLORS.color_292C31,
} as const;

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: COLORS.white},
  content: {alignItems: 'center', paddingBottom: 16},
  card: {
    width: '92%',
    maxWidth: 480,
    minHeight: 240,
    marginTop: -72,
    padding: 16,
    gap: 12,
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: COLORS.white,
    boxShadow: '0 2px 12px #00000033',
  },
  title: {...text, textAlign: 'center'},
  strong: {fontFamily: FONT_FAMILY.HeroNewBold, fontWeight: '700'},
  symbol: {alignSelf: 'center'},
  ring: {alignSelf: 'center', alignItems: 'center', justifyContent: 'center'},
  ringCentre: {position: 'absolute'},
  no: {borderWidth: 1, borderRadius: 8, borderColor: COLORS.blue},
  yes: {borderRadius: 8, backgroundColor: COLORS.blue},
  disclaimer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    width: '92%',
    maxWidth: 480,
    marginTop: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: COLORS.color_ECEDFF,
  },
  disclaimerText: {...text, flex: 1, fontSize: 14, lineHeight: 20},
});
