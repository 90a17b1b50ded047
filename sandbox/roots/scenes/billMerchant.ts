// Bill payment in the merchant app.
import type {Stack} from '../scene';

export const billMerchant: Stack<{Placeholder: undefined}> = {
  ways: {'Merchant pays a bill': {screenName: 'pay_bill'}},
  scenes: {Placeholder: {}},
};
