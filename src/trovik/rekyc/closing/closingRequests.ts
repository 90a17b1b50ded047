import {recordsIn} from '../../../shared/asSent';
import {appVersion} from '../../core/environment';
import {onErrorHandler} from '../../core/overlays/onErrorHandler';
import {serviceAuaRequest} from '../../onboarding/common/authentication/auaRequest';
import type {Capture} from '../../onboarding/common/capture/capture';
import type {ConsentGroup} from '../../onboarding/common/consents/consents';
import type {ConsentRules} from '../../onboarding/common/consents/useConsents';
import {saysOffline} from '../../onboarding/common/service/RestApiService';
import {reasonOf} from '../../onboarding/common/service/runRequest';
import {ask, submit} from '../ask';
import {currentRetailer} from '../currentRetailer';
import {type FlowRequests, shopEditRequests} from '../requestTables';

/** How a flow's declarations are read and saved. */
export const consentsOf = (requests: FlowRequests): Pick<ConsentRules, 'read' | 'write'> => ({
  async read() {
    const outcome = await ask<{consents?: ConsentGroup[] | null}>(requests.getConsentData);
    // Else the step would be blank without a word.
    if (saysOffline(outcome)) onErrorHandler({message2: reasonOf(outcome)});
    return outcome.data?.consents && recordsIn(outcome.data.consents);
  },
  write: consents => submit(requests.saveConsent, {body: {consents}}),
});

/** Files a finger as the retailer's ("RET") or as the agent's ("PRM"). */
export const authenticationOf = (requests: FlowRequests, auaType: 'RET' | 'PRM') => (capture: Capture) => {
  const {appId, customerId} = currentRetailer();
  const body = serviceAuaRequest(capture, {appId, customerId, custType: 'RET', auaType, ver: appVersion});
  return submit(requests.saveAUABiometricData, {body});
};

export async function updateStatus() {
  const outcome = await ask(shopEditRequests.updateStatus);
  return saysOffline(outcome) ? 'lost' : outcome.end;
}
