// The SIM cards and their binding.
import {toBase64} from '../toBase64';

/**
 * Slots count from 0 but SubscriptionId from 1, so the two aren't interchangeable. The token
 * depends on the text alone: equal texts give equal tokens.
 */
export const simBinding = {
  'SimBinding.simCardInfo': [
    {id: 0, operatorName: 'Airwave', simMcc: '404', simMnc: '10', SubscriptionId: 1},
    {id: 1, operatorName: 'Cellnet', simMcc: '404', simMnc: '20', SubscriptionId: 2},
  ],
  'SimBinding.getRegisterSimToken': (text: string) => `1.${toBase64(text)}`,
  'SimBinding.sendSMSIntent': undefined,
  'SimBinding.navigateBackToApp': undefined,
};
