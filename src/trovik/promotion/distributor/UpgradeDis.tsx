import {useSingleRun} from '../../../shared/hooks/useSingleRun';
import {Picture} from '../../assets/pictures';
import type {ScreenProps} from '../../core/navigation/routeTypes';
import {onErrorHandler} from '../../core/overlays/onErrorHandler';
import {endSession} from '../../core/session';
import {dispatch} from '../../core/state/store';
import {TextModal} from '../../core/widgets/TextModal';
import {CommonConst} from '../../texts/CommonConst';
import {upgradeToDistributor} from './distributorUpgradeRequests';

/** Asks for the rights of a distributor; they need a new sign-up, so a success ends the session. */
export function UpgradeDis({onClose}: {onClose: () => void}) {
  const onUpgradeDistHandler = useSingleRun(async () => {
    onClose();
    dispatch.toggleLoader(true);
    const message2 = await upgradeToDistributor();
    if (message2 !== undefined) onErrorHandler({message2, type: 'success', callbackfn: endSession});
  });
  return (
    <TextModal
      head={<Picture name="UpgradeDis" size={60} />}
      msg1={CommonConst.UPGRADE_DIS_MSG}
      left={{label: 'No', onPress: onClose}}
      right={{label: 'Yes', onPress: onUpgradeDistHandler}}
    />
  );
}

/** The same question as a route of its own. */
export const UpgradeDisScreen = ({navigation}: ScreenProps) => (
  <UpgradeDis onClose={() => navigation.goBack()} />
);
