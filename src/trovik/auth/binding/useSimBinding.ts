import {useRef, useState} from 'react';
import {navigateBackToApp, sendSMSIntent} from '@/host/SimBinding';
import {useBackKey} from '@/shared/hooks/useBackKey';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeout} from '@/shared/hooks/useTimeout';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {simbindErrorMsgMatrix} from '@/trovik/core/requests/simbindErrorMsgMatrix';
import type {SimRecord} from '@/trovik/core/state/areas/signUp';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {useReturnToLogin} from '../useReturnToLogin';
import {
  fetchActivateDeviceApiCall,
  fetchSimBindApiCall,
  fetchTokenRegisterApiCall,
  type VirtualNumber,
} from './deviceBindingRequests';
import {findObstacle} from './simCards';
import {SMSTokenGenerate} from './smsToken';

type Stage = 'selection' | 'prompt' | 'confirmation' | 'sending' | 'verifying' | 'securing' | 'success';

const openLogin = () => openRoute('login');

export function useSimBinding({vmn}: VirtualNumber) {
  const sims = useAppState('simInfo') ?? [];
  const config = useAppState('fetchUcConfigData') ?? {};
  const onlySim = sims.length === 1 ? sims[0] : undefined;
  const first = onlySim ? 'prompt' : 'selection';
  const [stage, setStage] = useState<Stage>(first);
  const [chosen, setChosen] = useState(onlySim);
  const life = useLifetime();
  const isTimeUp = useRef(false);
  /** The time is up, or the agent has left: work that is still running must stop. */
  const isOver = () => isTimeUp.current || life.aborted;

  const enter = (next: Stage) => {
    track(views[next]);
    setStage(next);
  };

  useReturnToLogin();

  useOnFirstShow(() => track(views[first]));

  // The time limit doesn't count while the user sends the SMS, and starts again afterwards.
  const [limit] = useState(Number(config.ui?.timer) || CommonConst.SIM_BINDING_SECONDS * 1000);
  const isPaused = stage === 'sending' || stage === 'success';
  function onTimeUp() {
    isTimeUp.current = true;
    onErrorHandler({message2: CommonConst.TIME_EXCEEDED_ERROR, callbackfn: openLogin});
  }
  useTimeout(onTimeUp, limit, !isPaused);

  const isBusy = ['sending', 'verifying', 'securing'].includes(stage);
  useBackKey(isBusy, () => true);

  const bind = async (sim: SimRecord, smsToken: string) => {
    enter('sending');
    // If the SMS app can't be opened, the bank will find no SMS, as if the user had sent none.
    await sendSMSIntent({body: smsToken, recipients: vmn, successTypes: ['sent']}).catch(() => undefined);
    try {
      navigateBackToApp();
    } catch {
      // The user returns to this app by hand.
    }
    // Another agent may be signed in by now: the binding would be asked for in their name.
    if (life.aborted) return;
    enter('verifying');

    const binding = await fetchSimBindApiCall(sim, smsToken);
    if (!binding) return;
    track(views.securing);
    if (!binding.simbindId) return;
    setStage('securing');
    if (isOver()) return;
    if (await fetchActivateDeviceApiCall(sim, binding.simbindId)) enter('success');
  };

  const registerSMSToken = useSingleRun(async () => {
    track(EventConst.CLICK_SIM_BINDING_CONFIRMATION_YES_BUTTON);
    const obstacle = await findObstacle();
    if (!chosen || isOver()) return;
    if (obstacle) return onErrorHandler({message2: obstacle, callbackfn: openLogin});
    const smsToken = await underLoader(async () => {
      const token = await SMSTokenGenerate(config).catch(() => undefined);
      if (isOver()) return undefined;
      if (!token) return onErrorHandler({message2: simbindErrorMsgMatrix.AD001});
      return (await fetchTokenRegisterApiCall(chosen)) && token;
    });
    if (smsToken && !isOver()) await bind(chosen, smsToken);
  });

  return {
    sims,
    config,
    stage,
    isBusy,
    chosen,
    choose: (sim: SimRecord) => {
      track(EventConst.CLICK_SIM_BINDING_SIM_SELECTED);
      setChosen(sim);
    },
    onSimSelectionHandler: () => {
      track(EventConst.CLICK_SIM_BINDING_SEND_SMS_BUTTON);
      if (chosen) return enter('confirmation');
      onErrorHandler({message2: CommonConst.SELECT_SIM_ERROR_MSG});
      track(EventConst.VIEW_SIM_BINDING_SIM_SELECTION_ERROR);
    },
    onPromptHandler: () => setStage('confirmation'),
    onRejectConfirmation: () => {
      track(EventConst.CLICK_SIM_BINDING_CONFIRMATION_NO_BUTTON);
      setChosen(onlySim);
      enter(first);
    },
    registerSMSToken,
    loginHandler: openLogin,
  };
}

const views: Record<Stage, string> = {
  selection: EventConst.VIEW_SIM_BINDING_SIM_SELECTION_SCREEN,
  prompt: EventConst.VIEW_SIM_BINDING_SEND_SMS_SCREEN,
  confirmation: EventConst.VIEW_SIM_BINDING_CONFIRMATION_MSG_SCREEN,
  sending: EventConst.VIEW_SIM_BINDING_SENDING_SMS_SCREEN,
  verifying: EventConst.VIEW_SIM_BINDING_VERIFYING_SCREEN,
  securing: EventConst.VIEW_SIM_BINDING_SECURING_SCREEN,
  success: EventConst.VIEW_SIM_BINDING_SUCCESS_SCREEN,
};
