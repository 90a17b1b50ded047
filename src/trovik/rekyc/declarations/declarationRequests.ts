import {recordsIn} from '@/shared/asSent';
import {appVersion} from '@/trovik/core/environment';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {serviceAuaRequest} from '@/trovik/onboarding/common/authentication/auaRequest';
import type {Capture} from '@/trovik/onboarding/common/capture/capture';
import type {ConsentGroup} from '@/trovik/onboarding/common/consents/consents';
import type {ConsentRules} from '@/trovik/onboarding/common/consents/useConsents';
import {reasonOf} from '@/trovik/onboarding/common/service/runRequest';
import {currentRetailer} from '../currentRetailer';
import {type FlowRequests, shopEditRequests} from '../requestTables';
import {isAcceptedForRetailer, runForRetailer} from '../runForRetailer';

/** How a flow's declarations are read and saved. */
export const consentsOf = (requests: FlowRequests): Pick<ConsentRules, 'read' | 'write'> => ({
  async read() {
    const outcome = await runForRetailer<{consents?: ConsentGroup[] | null}>(requests.getConsentData);
    // Otherwise the step would be empty without an explanation.
    if (outcome.end === 'offline') onErrorHandler({message2: reasonOf(outcome)});
    return outcome.data?.consents && recordsIn(outcome.data.consents);
  },
  write: consents => isAcceptedForRetailer(requests.saveConsent, {body: {consents}}),
});

/** Sends a finger as the retailer's ("RET") or as the agent's ("PRM"). */
export const authenticationOf = (requests: FlowRequests, auaType: 'RET' | 'PRM') => (capture: Capture) => {
  const {appId, customerId} = currentRetailer();
  const body = serviceAuaRequest(capture, {appId, customerId, custType: 'RET', auaType, ver: appVersion});
  return isAcceptedForRetailer(requests.saveAUABiometricData, {body});
};

export const updateStatus = async () => (await runForRetailer(shopEditRequests.updateStatus)).end;
