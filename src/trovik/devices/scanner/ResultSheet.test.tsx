import {render, screen} from '@testing-library/react-native';
import type {DeviceSaveResult} from '../deviceRecords';
import {ResultSheet} from './ResultSheet';
import type {BookingKind} from './scanPurpose';

const details = ['Box ID/IMEI ID', 'Number of devices'];
const buttons = ['OK', 'Scan more'];

test.each<[string, BookingKind, DeviceSaveResult, string | undefined, string[]]>([
  [
    'a message of two lines',
    'Accepted',
    {outputMessage: 'one, (b)two(b)', hideButton: true},
    'Success',
    ['one', '(b)two(b)', ...details, ...buttons],
  ],
  [
    'a hidden button',
    'Accepted',
    {outputMessage: 'Soundbox added', hideButton: 'true'},
    'Success',
    ['Soundbox added', ...details, 'OK'],
  ],
  [
    'a stock that is nearly full',
    'Accepted',
    {thresholdAlert: 'THRESHOLD_ALERT', warningMessage: '(b)90%(b) full (b)'},
    'Warning',
    ['90% full (b)', ...details, ...buttons],
  ],
  ['a full stock', 'Accepted', {thresholdAlert: 'INVENTORY_FULL'}, 'Error', [...details, ...buttons]],
  [
    'a repair',
    'Refurbished',
    {outputMessage: 'sent', warningMessage: 'full'},
    'Error',
    ['SOUNDBOX sent', ...buttons],
  ],
  [
    'a rejection',
    'Rejected',
    {outputMessage: 'done', sku: 'SB', thresholdAlert: 'THRESHOLD_ALERT'},
    undefined,
    [...details, ...buttons],
  ],
  ['a redeployment', 'Redeploy', {outputMessage: 'done'}, 'Success', [...details, ...buttons]],
])('shows %s', (_, kind, result, picture, texts) => {
  render(<ResultSheet kind={kind} result={result} onOk={jest.fn()} onScanMore={jest.fn()} />);
  expect(screen.queryByRole('image')?.props.accessibilityLabel).toBe(picture);
  const shown = screen.getAllByText(/^[A-Za-z(]|full/);
  expect(shown).toHaveLength(texts.length);
  for (const [place, text] of texts.entries()) expect(shown[place]).toHaveTextContent(text);
});
