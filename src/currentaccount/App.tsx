import {NavigationContainer} from '@react-navigation/native';
import {PayBillStack} from '@/bbps/merchant/PayBillStack';
import {VTMPayBillStack} from '@/bbps/retailer/VTMPayBillStack';
import {fromJson} from '@/shared/asSent';
import {useCollection} from '@/shared/track';
import {CurrentAccountApp} from './CurrentAccountApp';
import {navigationRef} from './navigationRef';

/** What the host hands over when it starts this root. */
export interface LaunchData {
  screenName?: string;
  screenData?: string;
}

/** What the merchant and retailer apps open, by the host's screen name. Only the program that it names is loaded. */
export function App({screenName, screenData}: LaunchData) {
  useCollection();
  return (
    // The programs share route names. With a key of its own, none starts with the navigation state of another.
    <NavigationContainer key={screenName} ref={navigationRef} documentTitle={{enabled: false}}>
      <Program screenName={screenName} screenData={screenData} />
    </NavigationContainer>
  );
}

function Program({screenName, screenData}: LaunchData) {
  switch (screenName) {
    case 'vtm_ca_profile':
      return <CurrentAccountApp />;
    case 'retailer_app':
      return <VTMPayBillStack screenName="bbpsOnboarding" />;
    case 'insurance_msp':
      return <VTMPayBillStack screenName="MSP" screenProps={screenData} />;
    case 'bbps_onboarding':
    case 'transaction_history':
    case 'pay_bill':
      return <PayBillStack screenName={screenName} screenProps={parsed(screenData)} />;
    default:
      return <PayBillStack screenProps={parsed(screenData)} />;
  }
}

const NO_DATA = 'payBill';

const parsed = (screenData?: string) => fromJson(screenData) ?? NO_DATA;
