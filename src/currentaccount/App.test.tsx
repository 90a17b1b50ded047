import {ok} from '~sandbox/bank/reply';
import {calls} from '~sandbox/host/answers';
import {openRoot} from '~sandbox/testing/openRoot';
import {pressBack} from '~sandbox/testing/user';
import {navigationRef} from './navigationRef';

test.each([
  ['pay_bill', '{"version":2}', 'VTMUtilityComponent', {screenProps: {version: 2}}, 'RNUtils'],
  ['bbps_onboarding', '', 'BBPSOnboardingComponent', {screenProps: 'payBill'}, 'RNUtils'],
  ['transaction_history', 'null', 'TransactionHistoryComponent', {screenProps: 'payBill'}, 'RNUtils'],
  ['Pay_Bill', '{no JSON', 'VTMPayBillHomeComponent', {screenProps: 'payBill'}, 'RNUtils'],
  [
    'insurance_msp',
    '{"a":1}',
    'VTMPayBillHomeComponent',
    {mspscreen: true, mspBiller: '{"a":1}'},
    'RNUtilsRetailer',
  ],
  ['vtm_ca_profile', '{no JSON', 'Dashboard', undefined, 'RNUtils'],
])(
  '%s with %j opens %s, from where back closes the host',
  async (screenName, screenData, name, params, host) => {
    await openRoot({
      screenName,
      screenData,
      replies: {'/fields/1/{category}/1': ok({}), '/RetailerPortal/getProfile-msisdn': ok({profile: [{}]})},
    });
    const [first] = navigationRef.getRootState()?.routes ?? [];
    expect([first.name, first.params]).toEqual([name, params]);
    await pressBack();
    expect(calls.filter(call => call.name === `${host}.finishActivity`)).toHaveLength(1);
  },
);
