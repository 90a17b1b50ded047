import type {OnboardingEndpoint} from '../../../core/requests/onboardingEndpoints';
import {agentNumber} from '../../../core/session';
import {MessageConst} from '../../../texts/MessageConst';
import {commonBody} from '../../common/application/applicationRequests';
import {currentApplication} from '../application';
import {CHANNEL, post} from '../retailerRequests';
import type {ShopLocation} from './locationForm';

function postFields<Data>(endpoint: OnboardingEndpoint, fields: object, life: AbortSignal) {
  const common = commonBody();
  return post<Data>(endpoint, {
    headers: {...CHANNEL, apptype: MessageConst.APP_TYPE_VALUE, feSessionId: common.feSessionId},
    body: {...fields, appId: currentApplication().appId, ...common, appType: MessageConst.APP_TYPE_VALUE},
    life,
  });
}

export const mapDistributor = ({pincode, state, distNumber, circle}: ShopLocation, life: AbortSignal) =>
  postFields('RET_DISTRIBUTER_MAPPING', {pincode, state: state.toUpperCase(), distNumber, circle}, life);

export const createCustomer = ({distNumber, circle}: ShopLocation, life: AbortSignal) =>
  postFields<{customerId?: string}>(
    'RET_CREATE_CUSTOMER',
    {
      customerNumber: currentApplication().mobileNo,
      distNumber,
      promoterNumber: agentNumber(),
      circle,
    },
    life,
  );
