import {recordsIn} from '@/shared/asSent';
import {appVersion} from '@/trovik/core/environment';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {serviceAuaRequest} from '@/trovik/onboarding/common/authentication/auaRequest';
import type {Capture} from '@/trovik/onboarding/common/capture/capture';
import type {ConsentGroup} from '@/trovik/onboarding/common/consents/consents';
import type {ConsentRules} from '@/trovik/onboarding/common/consents/useConsents';
import {isAccepted, runQuietly, runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {currentRetailer} from '../currentRetailer';
import {type FlowRequests, forRetailer, shopEditRequests} from '../requestTables';

/** How a flow's declarations are read and saved. */
export const consentsOf = (requests: FlowRequests): Pick<ConsentRules, 'read' | 'write'> => ({
  async read() {
    const request = forRetailer(requests.getConsentData);
    const {end, value, message} = await runQuietly<{consents?: ConsentGroup[] | null}>(request);
    // A refusal may contain the declarations, too. If it doesn't, the next press says that they are missing.
    if (message && end !== 'refused') onErrorHandler({message2: message});
    return value?.consents ? recordsIn(value.consents) : null;
  },
  write: consents => isAccepted(forRetailer(requests.saveConsent, {body: {consents}})),
});

/** Sends a finger as the retailer's ("RET") or as the agent's ("PRM"). */
export const authenticationOf = (requests: FlowRequests, auaType: 'RET' | 'PRM') => (capture: Capture) => {
  const {appId, customerId} = currentRetailer();
  const body = serviceAuaRequest(capture, {appId, customerId, custType: 'RET', auaType, ver: appVersion});
  return isAccepted(forRetailer(requests.saveAUABiometricData, {body}));
};

export const updateStatus = async () => (await runRequest(forRetailer(shopEditRequests.updateStatus))).end;
