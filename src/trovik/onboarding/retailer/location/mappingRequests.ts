import type {OnboardingEndpoint} from '@/trovik/core/requests/onboardingEndpoints';
import {agentNumber} from '@/trovik/core/session';
import {commonBody} from '@/trovik/onboarding/common/application/applicationRequests';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {currentApplication} from '../application';
import {CHANNEL, post} from '../retailerRequests';
import type {ShopLocation} from './locationForm';

function postFields<Data>(endpoint: OnboardingEndpoint, fields: object, signal: AbortSignal) {
  const common = commonBody();
  return post<Data>(endpoint, {
    headers: {...CHANNEL, apptype: MessageConst.APP_TYPE_VALUE, feSessionId: common.feSessionId},
    body: {...fields, appId: currentApplication().appId, ...common, appType: MessageConst.APP_TYPE_VALUE},
    signal,
  });
}

export const mapDistributor = ({pincode, state, distNumber, circle}: ShopLocation, signal: AbortSignal) =>
  postFields('RET_DISTRIBUTER_MAPPING', {pincode, state: state.toUpperCase(), distNumber, circle}, signal);

export const createCustomer = ({distNumber, circle}: ShopLocation, signal: AbortSignal) =>
  postFields<{customerId?: string}>(
    'RET_CREATE_CUSTOMER',
    {
      customerNumber: currentApplication().mobileNo,
      distNumber,
      promoterNumber: agentNumber(),
      circle,
    },
    signal,
  );
