/*
 * Sets the retailer's answers to what the shared form leaves open, such as dropdown resets and
 * preset amounts.
 */
import type {FormRules} from '@/bbps/common/form/FormRules';
import {read, remove} from '@/device/storage';
import {Constants} from '../Constants';
import {client} from '../requests/client';

/** Set outside this app after a recent transaction was offered. Read once, then removed. */
async function hasRecentTransaction() {
  const mark = await read(Constants.isRecentTransactionAvailableKey);
  await remove(Constants.isRecentTransactionAvailableKey);
  return mark === 'true';
}

export const formRules: FormRules = {
  fetchDropdownFields: path => client.fetchDropdownFields({path}),
  // A dropdown further down the form loses its choice: changing order 2 resets 3, but not 1 or 2.
  losesChoice: (dropdown, changed) => Number(dropdown.dispOrder) > Number(changed.dispOrder),
  flags: ['isDirectPay', 'isValidateAndPay'],
  sentValueOf: bill => bill.billAmount,
  // 99.2 becomes 100; zero and text that isn't a number become empty.
  wholeAmount: preset => String(Math.ceil(Number(preset)) || ''),
  prefixFor: () => '₹',
  choiceText: text => (text.length > 40 ? `${text.slice(0, 36)}...` : text),
  mayOpenList: async () => !(await hasRecentTransaction().catch(() => false)),
};
