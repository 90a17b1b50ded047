// What other screens open through the state: questions of the onboarding flows, a photo, a sheet.
import {StackActions} from '@react-navigation/native';
import {useEffect} from 'react';
import {TextModal} from '../common/TextModal';
import {navigationRef, openRoute} from '../core/navigation';
import {actions} from '../core/state';
import {store, useAppState} from '../core/store';
import {LocationFailureModal} from '../promotion/LocationFailureModal';
import {LocationWarningModal} from '../promotion/LocationWarningModal';
import {OnboardingConst as text} from '../texts/OnboardingConst';
import {ImagePreview} from './ImagePreview';
import {MpinOptions} from './MpinOptions';

/** In front of whichever screen is open; the next user must not find what the former one left. */
export function Prompts() {
  useEffect(() => closeAll, []);
  return (
    <>
      <WarningPopup />
      <DistWarningPopup />
      <DistErrorPopup />
      <LocationWarningModal />
      <LocationFailureModal />
      <MpinOptions />
      <ImagePreview />
    </>
  );
}

function closeAll(): void {
  store.dispatch(actions.showWarningPopup(false));
  store.dispatch(actions.showDistWarningPopup(false));
  store.dispatch(actions.showDistError({show: false, msg: ''}));
  store.dispatch(actions.showFseLocationWarningPopup(false));
  store.dispatch(actions.showFseLocationFailurePopup(false));
  store.dispatch(actions.showMpinBottomSheet(false));
  store.dispatch(actions.showImagePreview(''));
}

/** Leaves an onboarding flow for the home. */
function WarningPopup() {
  if (!useAppState('warningPopup')) return null;
  const close = () => store.dispatch(actions.showWarningPopup(false));
  const leave = () => {
    close();
    navigationRef.dispatch(StackActions.popToTop());
  };
  return (
    <TextModal
      msg1={text.ONBOARDING_EXIT_MSG}
      left={{label: 'Yes', onPress: leave}}
      right={{label: 'No', onPress: close}}
    />
  );
}

/** Leaves a step of the distributor onboarding for the list of steps. */
function DistWarningPopup() {
  const application = useAppState('distonBoardData');
  if (!useAppState('distWarningPopup')) return null;
  const close = () => store.dispatch(actions.showDistWarningPopup(false));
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

/** A failed step of the distributor onboarding: go on without it, or try again. */
function DistErrorPopup() {
  const dialog = useAppState('showDistError');
  if (!dialog?.show) return null;
  const {msg, msg2, btn1 = '', btn2 = '', screen} = dialog;
  const close = () => store.dispatch(actions.showDistError({show: false, msg: ''}));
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
