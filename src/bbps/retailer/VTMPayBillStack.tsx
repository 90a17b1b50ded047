import {finishActivity} from '../../host/RNUtilsRetailer';
import {HostStack} from '../../shared/navigation/HostStack';
import {billSkin} from '../common/shell/billSkin';
import {Header} from '../common/shell/Header';
import {OpeningContext, useNewOpening} from '../common/shell/opening';
import {routes} from './routes';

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
export function VTMPayBillStack({screenName, screenProps}: Props) {
  const opening = useNewOpening(finishActivity);
  return (
    <OpeningContext value={opening}>
      <HostStack
        routes={routes}
        first={firstRoutes[screenName]}
        initialParams={{VTMPayBillHomeComponent: {mspscreen: screenName === 'MSP', mspBiller: screenProps}}}
        skin={billSkin}
        Header={Header}
        close={opening.close}
      />
    </OpeningContext>
  );
}
