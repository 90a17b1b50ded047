import {screen} from '@testing-library/react-native';
import {WebPage} from '@/device/WebPage';
import {openScreen} from '~sandbox/testing/openScreen';

test.each([
  ['https://pages.trovik.example/forms/Survey', 1],
  ['javascript:alert("https://")', 0],
  ['file:///data/data/app/shared_prefs/session.xml', 0],
])('the form link %s loads %i pages', async (formlink, pages) => {
  await openScreen('CustomWebView', {params: {formlink}});
  await screen.findByLabelText('Close');
  expect(screen.UNSAFE_queryAllByType(WebPage)).toHaveLength(pages);
  expect(screen.queryAllByText(/^Technical error/)).toHaveLength(1 - pages);
});
