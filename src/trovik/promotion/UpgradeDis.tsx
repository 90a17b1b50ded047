import {useSingleRun} from '../../shared/useSingleRun';
import {TextModal} from '../common/TextModal';
import {getApiUrl} from '../core/endpoints';
import {initiateAPICall} from '../core/initiateAPICall';
import {onErrorHandler} from '../core/onErrorHandler';
import {endSession} from '../core/session';
import {actions} from '../core/state';
import {store} from '../core/store';
import {CommonConst} from '../texts/CommonConst';

/** Asks for the rights of a distributor; they need a new sign-up, so a success ends the session. */
export function UpgradeDis({onClose}: {onClose: () => void}) {
  const onUpgradeDistHandler = useSingleRun(async () => {
    onClose();
    store.dispatch(actions.toggleLoader(true));
    await initiateAPICall({
      url: getApiUrl('UPGRADE_DIST'),
      payload: {},
      whenIdle: 'distributor upgrade',
      onSuccess: ({meta}) =>
        onErrorHandler({message2: meta?.description ?? '', type: 'success', callbackfn: endSession}),
    });
  });
  return (
    <TextModal
      msg1={CommonConst.UPGRADE_DIS_MSG}
      left={{label: 'No', onPress: onClose}}
      right={{label: 'Yes', onPress: onUpgradeDistHandler}}
    />
  );
}
