import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {ok, refuse} from '~sandbox/bank/reply';
import {openLastStep, passSeconds, stack} from '~sandbox/testing/openLastStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {press, settle} from '~sandbox/testing/user';

jest.useFakeTimers();

const PLANS = '/onb-fee/fetch-plans';

test('after four failures the built-in yearly plan is offered, and only a chosen plan goes on', async () => {
  const sent = await openLastStep('SubscriptionCharges', {
    replies: {[PLANS]: inTurn(lost, refuse('No'), ok({}))},
  });
  await passSeconds(5);
  expect(stack()).toEqual(['SubscriptionCharges', 'loader']);
  await passSeconds(5);
  await press('Proceed');
  expect([stack(), sent().length, screen.getAllByRole('radio').length]).toEqual([
    ['SubscriptionCharges'],
    4,
    1,
  ]);

  await press(/^Yearly/);
  screen.getByText('Save INR 209!');
  screen.getByText('Save another INR 50 with the yearly plan.');
  await press('Proceed');
  await settle();
  expect(store.getState().caSubScriptionDetails).toEqual({
    subscriptionType: 'Yearly',
    amount: '499',
    monthlyFee: '',
  });
  expect(stack()).toEqual(['SubscriptionCharges', 'ChargesScreen']);
});

test.each([
  [{gst: 18, monthlyMainCharge: '45'}, '53.10', '637.20'],
  [{gst: '0', monthlyMainCharge: null}, '50', '600'],
  [{monthlyMainCharge: 100}, '118', '1416'],
  [{gst: '18%', monthlyMainCharge: '1,000'}, '1180', '14160'],
])('the monthly plan at %j costs %s', async (rates, monthly, yearly) => {
  const subscriptionPlans = [
    {subscriptionType: 'WEEKLY'},
    {subscriptionType: 'MONTHLY', subscriptionAmt: '75'},
  ];
  await openLastStep('SubscriptionCharges', {replies: {[PLANS]: ok({...rates, subscriptionPlans})}});
  await press(/^Monthly/);
  screen.getByText(
    `Total Subscription Fee (INR ${yearly}) charged INR ${monthly} every month + one time onboarding fee`,
  );
  screen.getByText('INR 75');

  await press('Proceed');
  expect(store.getState().caSubScriptionDetails).toEqual({
    subscriptionType: 'Monthly',
    amount: '75',
    monthlyFee: Number(monthly),
  });
});
