import {screen} from '@testing-library/react-native';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {RETAILERS} from '~sandbox/bank/numbers';
import {ok} from '~sandbox/bank/reply';
import {atState, openRetailerStep, STATE, submit} from '~sandbox/testing/openRetailerStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const AADHAAR = '999941057058';

async function giveFinger(number: string, ms?: number) {
  await type('Enter Aadhaar number/Virtual ID*', number);
  await submit('Fingerprint', ms);
}

const tickAll = async () => {
  for (const box of screen.getAllByRole('checkbox')) await press(box.props.accessibilityLabel);
};

test.each([
  ['a retailer', 'PanGstRetailerDetails', true, RETAILERS.atAadhaar],
  ['a retailer who needs a PAN', 'PanGstRetailerDetails', false, RETAILERS.withoutCharge],
  ['a retailer on the blacklist', 'Dashboard', false, RETAILERS.onBlacklist],
])('the identity check of %s leads to %s', async (_, route, offersForm60, mobileNo) => {
  await openRetailerStep('retailerdetails', mobileNo);
  await tickAll();
  await giveFinger(AADHAAR);
  if (route === 'Dashboard') await press('Ok');
  expect({...inFront(), offersForm60: !!screen.queryByText('I consent to fill Form 60.')}).toEqual({
    route,
    offersForm60,
  });
});

test.each([
  ['the same', 'PanGstRetailerDetails', 1, AADHAAR],
  ['another', 'retailerdetails', 2, '999971658847', MessageConst.SERVER_CONNECTION_FAILURE],
])(
  'after a saved number whose answer was lost, %s number leads to %s',
  async (...[, route, checks, number, told]) => {
    const sent = await openRetailerStep('retailerdetails', RETAILERS.atAadhaar, {
      replies: {
        'POST /api/v4/customers/{customerId}': lost,
        [STATE]: inTurn(atState(5002), atState(5002.5), atState(5003)),
      },
    });
    await tickAll();
    await giveFinger(AADHAAR);
    await press('Ok');
    await giveFinger(number, 40_000);
    expect({...inFront(), checks: sent('/aadhaar/kua').length}).toEqual({route, popup: told, checks});
  },
);

test('a finger is not sent once the screen is closed: the next application would get it', async () => {
  const sent = await openRetailerStep('retailerdetails', RETAILERS.atAadhaar, {
    replies: {'/api/v1/docs': {...ok(), delay: 5000}},
  });
  await tickAll();
  await giveFinger(AADHAAR);
  screen.unmount();
  await pass(10_000);
  expect([sent('/api/v1/docs').length, sent('/aadhaar/kua').length]).toEqual([1, 0]);
});
