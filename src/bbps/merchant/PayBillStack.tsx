import {BillStack} from '@/bbps/common/shell/BillStack';
import {billSkin} from '@/bbps/common/shell/billSkin';
import {Colors} from '@/bbps/common/shell/tokens';
import {finishActivity} from '@/host/RNUtils';
import type {Skin} from '@/shared/ui/skin';
import {routes} from './routes';

const firstRoutes = {
  pay_bill: 'VTMUtilityComponent',
  bbps_onboarding: 'BBPSOnboardingComponent',
  transaction_history: 'TransactionHistoryComponent',
} as const;

const skin: Skin = {...billSkin, colors: {...billSkin.colors, bars: Colors.COLOR_777}};

interface Props {
  /** Missing: the biller form comes first. */
  screenName?: keyof typeof firstRoutes;
  /** The host's parsed screen data. */
  screenProps: unknown;
}

/** Bill payment in the merchant's app. */
export const PayBillStack = ({screenName, screenProps}: Props) => (
  <BillStack
    routes={routes}
    first={screenName ? firstRoutes[screenName] : 'VTMPayBillHomeComponent'}
    initialParams={Object.fromEntries(Object.keys(routes).map(name => [name, {screenProps}]))}
    skin={skin}
    finishActivity={finishActivity}
  />
);
