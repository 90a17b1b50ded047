import {screen} from '@testing-library/react-native';
import {ending, openRetailerStep, submit} from '../../../../../sandbox/testing/openRetailerStep';
import {press, type} from '../../../../../sandbox/testing/user';

jest.useFakeTimers();

test.each([
  ['9200000011', 'PanGstRetailerDetails', true],
  ['9200000002', 'PanGstRetailerDetails', false],
  ['9200000005', 'Dashboard', false],
])('the identity check of %s leads to %s', async (mobileNo, route, offersForm60) => {
  await openRetailerStep('retailerdetails', mobileNo);
  for (const box of screen.getAllByRole('checkbox')) await press(box.props.accessibilityLabel);
  await type('Enter Aadhaar number/Virtual ID*', '999941057058');
  await submit('Fingerprint');
  if (route === 'Dashboard') await press('Ok');
  expect([...ending(), !!screen.queryByText('I consent to fill Form 60.')]).toEqual([
    route,
    undefined,
    offersForm60,
  ]);
});
