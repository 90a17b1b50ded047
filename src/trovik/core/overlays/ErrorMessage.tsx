// The global popup. What `onErrorHandler` stores is shown here, above every screen.

import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {track} from '../../../shared/track';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {Picture, type PictureName} from '../../assets/pictures';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {COLORS} from '../look/colors';
import {currentSession, refreshNativeHeaders} from '../session';
import type {ErrorInfo} from '../state/areas/overlays';
import {dispatch, store, useAppState} from '../state/store';
import {DualButtonWrapper} from '../widgets/DualButtonWrapper';
import {LinkedText} from '../widgets/LinkedText';
import {MyButtonPaper} from '../widgets/MyButtonPaper';
import {popupStyles} from '../widgets/popupStyles';
import {Speaker} from './Speaker';

const passwordExpired = (info: ErrorInfo) => info.message2 === CommonConst.Your_password_has_expired;

/** Every label does the same; the callback gives it its meaning. */
function buttonLabel(info: ErrorInfo): string {
  if (passwordExpired(info)) return 'Reset Password';
  if (info.type === 'redirect') return 'Sign up';
  if (info.retry) return 'Retry';
  if (info.type === 'timeout') return 'Home';
  return info.registerButtonText === CommonConst.REGISTER_DEVICE ? CommonConst.REGISTER_DEVICE : 'Ok';
}

/** Hides this record only: a callback may just have shown the next one. */
function hide(info: ErrorInfo) {
  if (store.getState().showError !== info) return;
  dispatch.showError({flag: false, message1: '', message2: ''});
}

function onRetryHandler(info: ErrorInfo) {
  // A second press finds it hidden.
  if (store.getState().showError !== info) return;
  info.callbackfn?.();
  hide(info);
}

function onClosePopUpHandler(info: ErrorInfo) {
  if (passwordExpired(info)) track(EventConst.TVK_C_Reset_Password_Button);
  onRetryHandler(info);
}

/** Back to the home screen, as a field-staff app again. */
async function onClose(info: ErrorInfo) {
  const session = currentSession();
  await refreshNativeHeaders({apptype: 'PRM'});
  if (session.isOver) return;
  hide(info);
  dispatch.setAppFlow('DASHBOARDFLOW');
  dispatch.gotoDashboardScreen(true);
  dispatch.showRetryErrorPopup(false);
}

export function ErrorMessage({info}: {info: ErrorInfo}) {
  const retryMode = useAppState('showRetryErrorPopup');
  return (
    <ModalFrame>
      <View style={popupStyles.box}>
        <View style={styles.head}>
          <View style={styles.side} />
          <TypePicture type={info.type} />
          <View style={styles.side}>{info.isTTS && <Speaker text={info.message2} />}</View>
        </View>
        <ScrollView contentContainerStyle={popupStyles.texts}>
          {info.message1 !== '' && (
            <Text style={[popupStyles.title, info.type === 'success' ? styles.success : styles.failure]}>
              {info.message1}
            </Text>
          )}
          <LinkedText style={popupStyles.body}>
            {passwordExpired(info) ? 'Your password has expired! Kindly reset your password.' : info.message2}
          </LinkedText>
        </ScrollView>
        {retryMode ? (
          <DualButtonWrapper
            leftButton={{
              label: 'Close',
              onPress: () => onClose(info),
              style: styles.close,
              textStyle: styles.closeLabel,
            }}
            rightButton={{
              label: 'Retry',
              onPress: () => onRetryHandler(info),
              style: styles.retry,
              textStyle: styles.retryLabel,
            }}
          />
        ) : (
          info.showOkButton && (
            <MyButtonPaper title={buttonLabel(info)} onPress={() => onClosePopUpHandler(info)} />
          )
        )}
      </View>
    </ModalFrame>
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
      <View style={popupStyles.outerCircle}>
        <View style={[popupStyles.innerCircle, popupStyles.errorRing]}>
          <Text allowFontScaling={false} style={popupStyles.errorX}>
            X
          </Text>
        </View>
      </View>
    );
  }
  const name = pictures[type];
  return name && <Picture name={name} size={40} />;
}

const button = {width: 130, maxWidth: '96%', minHeight: 40, borderRadius: 8} as const;

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center'},
  side: {flex: 1},
  success: {color: COLORS.green},
  failure: {color: COLORS.red},
  close: {...button, borderWidth: 1, borderColor: COLORS.color_D3D3D3},
  closeLabel: {color: COLORS.black},
  retry: {...button, backgroundColor: COLORS.blue},
  retryLabel: {color: COLORS.white},
});
