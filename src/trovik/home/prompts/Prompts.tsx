// What other screens open through the state: questions of the onboarding flows, a photo, the mPIN sheet.

import {StackActions} from '@react-navigation/native';
import {useEffect} from 'react';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {TextModal} from '@/trovik/core/widgets/TextModal';
import {LocationFailureModal} from '@/trovik/promotion/start/LocationFailureModal';
import {LocationWarningModal} from '@/trovik/promotion/start/LocationWarningModal';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {ImagePreview} from './ImagePreview';
import {MpinOptions} from './MpinOptions';

/** The prompts are above every screen. They close with the app, because the host may start it again in the same run. */
export function Prompts() {
  useEffect(() => closeAll, []);
  return (
    <>
      <WarningPopup />
      <DistWarningPopup />
      <DistErrorPopup />
      <FseLocationPopups />
      <MpinOptions />
      <ImagePreview />
    </>
  );
}

function closeAll(): void {
  dispatch.showWarningPopup(false);
  dispatch.showDistWarningPopup(false);
  dispatch.showDistError({show: false, msg: ''});
  dispatch.showFseLocationWarningPopup(false);
  dispatch.showFseLocationFailurePopup(false);
  dispatch.showMpinBottomSheet(false);
  dispatch.showImagePreview('');
}

/** The code of these popups is loaded when one is first shown. */
function FseLocationPopups() {
  const warns = useAppState('fseLocationWarningPopup');
  const hasFailed = useAppState('fseLocationFailurePopup');
  return (
    <>
      {warns && <LocationWarningModal />}
      {hasFailed && <LocationFailureModal />}
    </>
  );
}

/** Asks before the user leaves an onboarding flow. */
function WarningPopup() {
  if (!useAppState('warningPopup')) return null;
  const close = () => dispatch.showWarningPopup(false);
  const leave = () => {
    // After a second press the flow is already left.
    if (!store.getState().warningPopup) return;
    close();
    navigationRef.dispatch(StackActions.popToTop());
  };
  return (
    <TextModal
      msg1={text.ONBOARDING_EXIT_MSG}
      left={{label: text.YES, onPress: leave}}
      right={{label: text.NO, onPress: close}}
    />
  );
}

/** Asks before the user leaves a step of the distributor onboarding. */
function DistWarningPopup() {
  const application = useAppState('distonBoardData');
  if (!useAppState('distWarningPopup')) return null;
  const close = () => dispatch.showDistWarningPopup(false);
  const leave = () => {
    close();
    openRoute(application?.appType === text.DIST_REKYC ? 'distributorRekyc' : 'distributorOnb');
  };
  return (
    <TextModal
      msg1={text.DIST_ONBOARDING_EXIT_MSG}
      left={{label: text.OK, onPress: leave}}
      right={{label: text.CANCEL, onPress: close}}
    />
  );
}

/** A step of the distributor onboarding has failed: go on without it, or try again. */
function DistErrorPopup() {
  const dialog = useAppState('showDistError');
  if (!dialog?.show) return null;
  const {msg, msg2, btn1 = '', btn2 = '', screen} = dialog;
  const close = () => dispatch.showDistError({show: false, msg: ''});
  const goOn = () => {
    close();
    if (screen) openRoute(screen, {fromScreen: 'SettlementAccountDetails'});
  };
  return (
    <TextModal
      msg1={msg}
      msg2={msg2}
      left={{label: btn1, onPress: goOn}}
      right={{label: btn2, onPress: close}}
    />
  );
}
