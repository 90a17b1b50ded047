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
  expect({stack: stack(), sent: sent().length}).toEqual({stack: ['SubscriptionCharges'], sent: 4});
  expect(screen.getAllByRole('radio')).toHaveLength(1);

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
  ['a charge and a tax', {gst: 18, monthlyMainCharge: '45'}, '53.10', '637.20'],
  ['no charge and no tax', {gst: '0', monthlyMainCharge: null}, '50', '600'],
  ['no rate of the tax', {monthlyMainCharge: 100}, '118', '1416'],
  ['rates with signs', {gst: '18%', monthlyMainCharge: '1,000'}, '1180', '14160'],
])('the price of the monthly plan with %s', async (_, rates, monthly, yearly) => {
  const subscriptionPlans = [
    {subscriptionType: 'WEEKLY'},
    {subscriptionType: 'MONTHLY', subscriptionAmt: '75'},
  ];
  await openLastStep('SubscriptionCharges', {replies: {[PLANS]: ok({...rates, subscriptionPlans})}});
  await press(/^Monthly/);
  expect(screen.getByRole('radio')).toHaveAccessibleName(/GST inclusive.* one time onboarding fee$/);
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
