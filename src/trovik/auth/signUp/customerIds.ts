// The ids of new customers, by mobile number. The bank may not send an id again, and without it a later sign-up could
// not go on. So they are kept when the session expires, and when Android ends the app behind the camera. They are
// personal data: the phone keeps them encrypted, and only until the agent is registered.
import {fromJson} from '@/shared/asSent';
import {read, write} from '@/trovik/core/phone/keyStore';
import {dispatch, store} from '@/trovik/core/state/store';

const KEPT_AS = 'signUpCustomerIds';

type CustomerIds = Record<string, string | undefined>;

/** Those of this run, which don't need the key store. */
let idsOfThisRun: CustomerIds = {};

const applicant = () => store.getState().onBoardData?.onboardingMobileNo ?? '';

async function readAll(): Promise<CustomerIds> {
  const kept = await read(KEPT_AS).catch(() => null);
  return {...fromJson<CustomerIds>(kept ?? ''), ...idsOfThisRun};
}

export const findCustomerId = async () => idsOfThisRun[applicant()] ?? (await readAll())[applicant()];

async function keep(mobileNo: string, customerId: string | undefined): Promise<void> {
  idsOfThisRun = {...idsOfThisRun, [mobileNo]: customerId};
  await write(KEPT_AS, JSON.stringify(await readAll())).catch(() => undefined);
}

/** `mobileNo` is the customer's own number: when a reply comes late, another applicant may have begun. */
export function keepCustomerId(customerId: string, mobileNo = applicant()): void {
  void keep(mobileNo, customerId);
  if (mobileNo === applicant()) dispatch.saveCustomerId(customerId);
}

export const forgetCustomerId = (mobileNo = applicant()) => keep(mobileNo, undefined);
