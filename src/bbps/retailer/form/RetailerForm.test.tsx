// The MPIN and the offers, which no screen uses so far.

import {render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {createForm} from '@/bbps/common/form/createForm';
import {button} from '~sandbox/bank/billers';
import {press, type} from '~sandbox/testing/user';
import {formRules} from './formRules';
import {RetailerForm} from './RetailerForm';

/**
 * Renders the form around one Pay button and returns a list that grows with each handled payload,
 * so a test reads it after its presses.
 */
function draw(props: Partial<ComponentProps<typeof RetailerForm>>) {
  const status = {underLoader: <Work,>(work: Work) => work, showError: jest.fn()};
  const form = createForm({rules: formRules, status, fieldList: [button('Pay')]});
  const mpins: string[] = [];
  render(<RetailerForm form={form} handlePayload={(_, mpin) => mpins.push(mpin)} {...props} />);
  return mpins;
}

test('asks for an MPIN of four digits, once', async () => {
  const mpins = draw({showMpinDialog: true});
  await press('Pay');
  await type('Enter mpin', '123');
  await press('PROCEED');
  screen.getByText('Please enter a valid mpin');
  await type('Enter mpin', '1234');
  await press('PROCEED');
  await press('Pay');
  // The first entry comes from the dialog, after 123 was refused. The second press finds the MPIN
  // kept by the form and passes it on without asking.
  expect(mpins).toEqual(['1234', '1234']);
});

test("asks for no MPIN before a payment on the bank's page", async () => {
  const mpins = draw({showOnError: true, paymentChannel: '2.1'});
  await press('Pay');
  // The channel outweighs showOnError, so the payload is handled at once with the initial, empty
  // MPIN.
  expect(mpins).toEqual(['']);
});

test('shows the terms of an offer', async () => {
  draw({offersList: [{id: '1', ctaText: 'Cash back', description: 'On gas bills', tnc: 'Once a month'}]});
  await press(/Cash back/);
  screen.getByText('Once a month');
  await press('OK');
  // queryByText gives null for a missing text, where getByText would throw.
  expect(screen.queryByText('Once a month')).toBeNull();
});
