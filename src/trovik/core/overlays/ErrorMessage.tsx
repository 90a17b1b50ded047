// The global popup. It shows above every screen what `onErrorHandler` has stored.

import {StyleSheet, View} from 'react-native';
import {track} from '@/shared/track';
import {Dialog} from '@/shared/ui/Dialog';
import {Column, Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {useScaleFont} from '@/shared/ui/scaling';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {COLORS} from '../look/colors';
import {refreshNativeHeaders} from '../session';
import type {ErrorInfo} from '../state/areas/overlays';
import {dispatch, store, useAppState} from '../state/store';
import {DualButtonWrapper} from '../widgets/DualButtonWrapper';
import {LinkedText} from '../widgets/LinkedText';
import {Speaker} from './Speaker';

const passwordExpired = (info: ErrorInfo) => info.message2 === CommonConst.Your_password_has_expired;

/** The label changes nothing: only the callback decides what the button does. */
function buttonLabel(info: ErrorInfo): string {
  if (passwordExpired(info)) return 'Reset Password';
  if (info.type === 'redirect') return 'Sign up';
  if (info.retry) return 'Retry';
  if (info.type === 'timeout') return 'Home';
  return info.registerButtonText === CommonConst.REGISTER_DEVICE ? CommonConst.REGISTER_DEVICE : 'Ok';
}

/** False after a first press, or once the end of the session has hidden the popup. */
const isShown = (info: ErrorInfo) => store.getState().showError === info;

/** Hides only this popup: the callback may have shown another one. */
function hide(info: ErrorInfo) {
  if (!isShown(info)) return;
  dispatch.showError({flag: false, message1: '', message2: ''});
}

function onRetryHandler(info: ErrorInfo) {
  if (!isShown(info)) return;
  info.callbackfn?.();
  hide(info);
}

function onClosePopUpHandler(info: ErrorInfo) {
  if (isShown(info) && passwordExpired(info)) track(EventConst.TVK_C_Reset_Password_Button);
  onRetryHandler(info);
}

/** Leads home. Requests name the user as field staff again. */
function onClose(info: ErrorInfo) {
  if (!isShown(info)) return;
  void refreshNativeHeaders({apptype: 'PRM'});
  hide(info);
  dispatch.setAppFlow('DASHBOARDFLOW');
  dispatch.gotoDashboardScreen(true);
  dispatch.showRetryErrorPopup(false);
}

export function ErrorMessage({info}: {info: ErrorInfo}) {
  const retryMode = useAppState('showRetryErrorPopup');
  const scaleFont = useScaleFont();
  const buttons = retryMode ? (
    <DualButtonWrapper
      leftButton={{label: 'Close', onPress: () => onClose(info), color: COLORS.black, style: styles.close}}
      rightButton={{label: 'Retry', onPress: () => onRetryHandler(info)}}
    />
  ) : (
    info.showOkButton && <MyButtonPaper title={buttonLabel(info)} onPress={() => onClosePopUpHandler(info)} />
  );
  const head = (
    <Row gap={0} style={styles.head}>
      <Column fill />
      <TypePicture type={info.type} />
      <Column fill>{info.isTTS && <Speaker key={info.message2} text={info.message2} />}</Column>
    </Row>
  );
  return (
    <Dialog head={head} buttons={buttons} style={[styles.box, {maxHeight: scaleFont(350)}]}>
      {info.message1 !== '' && (
        <Heading size={20} color={info.type === 'success' ? COLORS.green : COLORS.red} align="center">
          {info.message1}
        </Heading>
      )}
      <LinkedText size={15} color={COLORS.black} align="center">
        {passwordExpired(info) ? 'Your password has expired! Kindly reset your password.' : info.message2}
      </LinkedText>
    </Dialog>
  );
}

const pictures: Record<string, PictureName | undefined> = {
  success: 'tick',
  not_accessible: 'noEntry',
  warning: 'warning',
  info: 'information',
};

function TypePicture({type = ''}: {type?: string}) {
  if (type === 'error' || type === 'timeout') {
    return (
      <View aria-hidden style={styles.ring}>
        <Txt size={24} color={ALARM} allowFontScaling={false}>
          X
        </Txt>
      </View>
    );
  }
  const name = pictures[type];
  return name && <Picture name={name} size={40} />;
}

const ALARM = '#FF0013';

const styles = StyleSheet.create({
  box: {minHeight: 150},
  head: {alignSelf: 'stretch'},
  ring: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 20,
    borderColor: ALARM,
  },
  close: {borderColor: COLORS.color_D3D3D3},
});
