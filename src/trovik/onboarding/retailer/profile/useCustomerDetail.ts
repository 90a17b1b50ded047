import {useState} from 'react';
import {useOnEveryShow} from '../../../../shared/hooks/useOnShow';
import {useStepWork} from '../../common/steps/useStepWork';
import type {CustomerDetail} from './customerDetail';
import {getCustomerDetail} from './profileRequests';

/**
 * Loads the retailer's record, then the lists that go with it. The dashboard can lead back to the open screen: what
 * has not arrived by then is asked for again, as it is by `load`.
 */
export function useCustomerDetail<Lists>(
  getLists: (life: AbortSignal) => Promise<Lists | undefined>,
  onArrival?: (detail: CustomerDetail) => void,
) {
  const work = useStepWork();
  const [detail, setDetail] = useState<CustomerDetail>();
  const [lists, setLists] = useState<Lists>();

  const load = () =>
    work(async life => {
      if (!detail) {
        const arrived = await getCustomerDetail(life);
        if (!arrived) return;
        setDetail(arrived);
        onArrival?.(arrived);
      }
      setLists(await getLists(life));
    });

  useOnEveryShow(() => lists || load());

  return {detail, lists, load};
}
