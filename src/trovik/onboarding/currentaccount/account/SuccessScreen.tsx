import {useState} from 'react';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {useAppState} from '@/trovik/core/state/store';
import {Cont} from '../common/tables/Cont';
import {BulletLines} from '../common/widgets/BulletLines';
import {OutcomeCard} from '../common/widgets/OutcomeCard';
import {outcomeTexts} from './accountOutcomes';

/** The last screen of an opening, after success and failure alike. */
export function SuccessScreen({route}: ScreenProps<'SuccessScreen'>) {
  const {status} = route.params;
  const flags = useAppState('caOnbFlowFlags');
  const isValidMerchant = useAppState('caIsValidMerchant');
  const mobileNumber = useAppState('caLogin')?.merchantNumber ?? '';
  const [{title, lines}] = useState(() => outcomeTexts(status, {...flags, isValidMerchant, mobileNumber}));
  const isFeeDue = status === Cont.success && flags.caChargingFlag && !flags.caChargingBeforeAuaFlag;

  const moveToNext = () => openRoute(isFeeDue ? 'ChargesScreen' : 'Dashboard', {fromScreen: 'SuccessScreen'});

  return (
    <OutcomeCard
      picture={status === Cont.success ? 'tick' : 'warning'}
      title={title}
      button={isFeeDue ? Cont.PROCEED_BUTTON : Cont.HOME_BTN}
      onPress={moveToNext}
    >
      <BulletLines lines={lines} />
    </OutcomeCard>
  );
}
