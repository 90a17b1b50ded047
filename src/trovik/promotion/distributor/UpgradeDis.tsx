import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {leave} from '@/shared/navigation/leave';
import {Picture} from '@/trovik/assets/pictures';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {TextModal} from '@/trovik/core/widgets/TextModal';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {onUpgradeDistHandler} from './onUpgradeDistHandler';

/** Asks whether the promoter wants the rights of a distributor. */
export function UpgradeDis({onClose}: {onClose: () => void}) {
  const confirm = useSingleRun(async () => {
    onClose();
    await onUpgradeDistHandler();
  });
  return (
    <TextModal
      head={<Picture name="UpgradeDis" size={60} />}
      msg1={CommonConst.UPGRADE_DIS_MSG}
      left={{label: CommonConst.NO_BTN_LABEL, onPress: onClose}}
      right={{label: CommonConst.YES_BTN_LABEL, onPress: confirm}}
    />
  );
}

/** The same question as a route of its own. */
export const UpgradeDisScreen = ({navigation}: ScreenProps) => (
  <UpgradeDis onClose={() => leave(navigation)} />
);
