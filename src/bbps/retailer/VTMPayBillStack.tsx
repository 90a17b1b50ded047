/*
 * Starts the bill screens at the route that belongs to the given screen name, and passes the MSP
 * biller on to the form screen as an initial parameter.
 */
import {BillStack} from '@/bbps/common/shell/BillStack';
import {billSkin} from '@/bbps/common/shell/billSkin';
import {finishActivity} from '@/host/RNUtilsRetailer';
import {routes} from './routes';

/**
 * The keys type screenName, so a name without a route here doesn't compile.
 */
const firstRoutes = {
  bbpsOnboarding: 'BBPSOnboardingComponent',
  payBill: 'VTMUtilityComponent',
  MSP: 'VTMPayBillHomeComponent',
} as const;

interface Props {
  screenName: keyof typeof firstRoutes;
  /** For "MSP": the biller of the subscription. */
  screenProps?: string;
}

/** Bill payment in the retailer's app. */
export const VTMPayBillStack = ({screenName, screenProps}: Props) => (
  <BillStack
    routes={routes}
    first={firstRoutes[screenName]}
    initialParams={{VTMPayBillHomeComponent: {mspscreen: screenName === 'MSP', mspBiller: screenProps}}}
    skin={billSkin}
    finishActivity={finishActivity}
  />
);
