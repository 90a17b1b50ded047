import {fetchData} from '../service/runRequest';

export interface Place {
  city?: string | null;
  state?: string | null;
}

export const getAddressFromPincode = (pin: string, life?: AbortSignal) =>
  fetchData<Place>({endpoint: 'getAddress', id: pin, life});
