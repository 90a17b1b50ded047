import {screen} from '@testing-library/react-native';
import {RETAILERS} from '~sandbox/bank/numbers';
import {atState, openRetailerStep, routeAndPopup, STATE, submit} from '~sandbox/testing/openRetailerStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {press, type} from '~sandbox/testing/user';

jest.useFakeTimers();

async function giveFinger(number: string, ms?: number) {
  await type('Enter Aadhaar number/Virtual ID*', number);
  await submit('Fingerprint', ms);
}

const tickAll = async () => {
  for (const box of screen.getAllByRole('checkbox')) await press(box.props.accessibilityLabel);
};

test.each([
  [RETAILERS.atAadhaar, 'PanGstRetailerDetails', true],
  [RETAILERS.withoutCharge, 'PanGstRetailerDetails', false],
  [RETAILERS.onBlacklist, 'Dashboard', false],
])('the identity check of %s leads to %s', async (mobileNo, route, offersForm60) => {
  await openRetailerStep('retailerdetails', mobileNo);
  await tickAll();
  await giveFinger('999941057058');
  if (route === 'Dashboard') await press('Ok');
  expect([...routeAndPopup(), !!screen.queryByText('I consent to fill Form 60.')]).toEqual([
    route,
    undefined,
    offersForm60,
  ]);
});

test.each([
  ['999941057058', 'PanGstRetailerDetails', 1],
  ['999971658847', 'retailerdetails', 2],
])('with the first number saved and its answer lost, %s leads to %s', async (number, route, checks) => {
  const sent = await openRetailerStep('retailerdetails', RETAILERS.atAadhaar, {
    replies: {
      'POST /api/v4/customers/{customerId}': lost,
      [STATE]: inTurn(atState(5002), atState(5002.5), atState(5003)),
    },
  });
  await tickAll();
  await giveFinger('999941057058');
  await press('Ok');
  await giveFinger(number, 40_000);
  expect([routeAndPopup()[0], sent('/aadhaar/kua').length]).toEqual([route, checks]);
});
