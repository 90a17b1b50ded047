// Bill payment in the retailer app.
import type {Stack} from '../scene';

export const billRetailer: Stack<{Placeholder: undefined}> = {
  ways: {'Retailer pays a bill': {screenName: 'retailer_app'}},
  scenes: {Placeholder: {}},
};
