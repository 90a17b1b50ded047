import {type Need, useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import type {IncomeSlab} from '../income/incomeForm';
import type {CustomerDetail} from './customerDetail';
import {type BusinessLists, getCustomerDetail} from './profileRequests';

interface CustomerData extends BusinessLists {
  detail: CustomerDetail;
  slabs: IncomeSlab[];
}

/** Loads the retailer's record, then the lists that the step needs with it. */
export const useCustomerDetail = (
  needLists: (need: Need<CustomerData>) => Promise<unknown>,
  onArrival?: (detail: CustomerDetail) => void,
) =>
  useStepData<CustomerData>(async need => {
    const hasDetail = await need(['detail'], async stay => {
      const detail = await getCustomerDetail(stay);
      if (detail) onArrival?.(detail);
      return detail && {detail};
    });
    if (hasDetail) await needLists(need);
  });
