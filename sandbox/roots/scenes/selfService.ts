// The self-service of a current account.
import type {Stack} from '../scene';

export const selfService: Stack<{Dashboard: undefined}> = {
  ways: {'Current account': {screenName: 'vtm_ca_profile'}},
  scenes: {Dashboard: {}},
};
