import {act, render, screen} from '@testing-library/react-native';
import {AppTrovik} from '@/trovik/AppTrovik';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, refuse} from '~sandbox/bank/reply';
import {afterCaOtp} from '~sandbox/roots/caStages';
import {openStep, withStatus} from '~sandbox/testing/opening';
import {lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {press, rest} from '~sandbox/testing/user';

jest.useFakeTimers();

const FEATURES = '/prismic-content/features';

test.each([
  ['a refusal', refuse('No'), '203'],
  ['a reply without content', ok({}), '203'],
  ['no reply', lost, '204'],
])('after %s it shows a code, and leads home', async (_, reply, code) => {
  await openStep('FeaturePage', {replies: {[FEATURES]: reply}});
  screen.getByText(code);

  await press('Home');
  await rest();
  expect(inFront()).toEqual({route: 'Dashboard'});
});

test("what the content lacks is left out, and every information icon shows the first document's text", async () => {
  const documents = ['GST', 'UDYAM'].map(name => ({featureText: name, infoText: `Text of ${name}`}));
  const featurePageGroup = {'ca_features.business_documents': [null, ...documents]};
  await openStep('FeaturePage', {replies: {[FEATURES]: ok({featurePageGroup})}});
  expect(screen.queryByText('Benefits')).toBeNull();

  await press('About UDYAM');
  screen.getByText('Text of GST');
});

test("a late reply that the former customer's 30 minutes are over does not end a new opening", async () => {
  const mobileNumber = APPLICANTS.new;
  const replies = {'/promoterDetails': {...withStatus('001'), delay: 5000}};
  await openStep('DocumentScreen', {...afterCaOtp(mobileNumber), params: {mobileNumber}, replies});
  screen.unmount();
  render(<AppTrovik />);
  await rest();
  act(() => openRoute('FeaturePage'));
  await rest(5000);
  expect(inFront()).toEqual({route: 'FeaturePage'});
});
