import {screen} from '@testing-library/react-native';
import {ok, refuse} from '~sandbox/bank/reply';
import {openStep} from '~sandbox/testing/opening';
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
