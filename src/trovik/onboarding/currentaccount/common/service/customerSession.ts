// The customer's session with the onboarding service, which lasts 30 minutes: its token, and the customer's number.
import * as secureStorage from '@/device/secureStorage';
import {Cont} from '../tables/Cont';

export async function readCustomerSession() {
  const [token, merchantNo] = await Promise.all([
    secureStorage.read(Cont.sessionAuthToken),
    secureStorage.read(Cont.merchantNo),
  ]);
  return {token, merchantNo};
}

export async function keepCustomerSession(token: string, merchantNo: string): Promise<void> {
  await secureStorage.write(Cont.sessionAuthToken, token);
  await secureStorage.write(Cont.merchantNo, merchantNo);
}

export async function removeCustomerSession(): Promise<void> {
  await Promise.all([secureStorage.remove(Cont.sessionAuthToken), secureStorage.remove(Cont.merchantNo)]);
}
