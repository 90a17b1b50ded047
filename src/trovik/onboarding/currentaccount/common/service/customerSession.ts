// The customer's session with the onboarding service, which lasts 30 minutes: its token, and the customer's number.
import * as keyStore from '@/trovik/core/phone/keyStore';
import {Cont} from '../tables/Cont';

export async function readCustomerSession() {
  const [token, merchantNo] = await Promise.all([
    keyStore.read(Cont.sessionAuthToken),
    keyStore.read(Cont.merchantNo),
  ]);
  return {token, merchantNo};
}

export async function keepCustomerSession(token: string, merchantNo: string): Promise<void> {
  await keyStore.write(Cont.sessionAuthToken, token);
  await keyStore.write(Cont.merchantNo, merchantNo);
}

export async function removeCustomerSession(): Promise<void> {
  await Promise.all([keyStore.remove(Cont.sessionAuthToken), keyStore.remove(Cont.merchantNo)]);
}
