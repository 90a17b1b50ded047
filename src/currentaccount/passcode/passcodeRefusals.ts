// How each service refuses a passcode.
import {Err} from '../constants/Err';
import {byCode, type CaServiceResponse, isRefused} from '../requests/replies';

export type PasscodeRefusal = 'invalidMpin' | 'mpinBlocked' | 'mpinExpired' | 'technicalIssue';

type Refusals = Record<string, PasscodeRefusal>;

const sweepCodes: Refusals = {[Err.MPIN_9017]: 'invalidMpin', [Err.MPIN_9018]: 'mpinBlocked'};
const checkCodes: Refusals = {...sweepCodes, [Err.E_500]: 'invalidMpin', [Err.MPIN_9019]: 'mpinExpired'};
const payeeCodes: Refusals = {[Err.P2B110]: 'invalidMpin', [Err.P2B116]: 'mpinBlocked'};

/** For the login and the profile. Only the code says whether the passcode is accepted, whatever the status is. */
export const refusalOfCheck = (body?: CaServiceResponse): PasscodeRefusal | undefined =>
  body?.meta?.code === Err.E_000 ? undefined : (byCode(checkCodes, body) ?? 'technicalIssue');

/** For the service of beneficiaries and transfers. */
export const refusalOfPayees = (body?: CaServiceResponse) =>
  isRefused(body) ? byCode(payeeCodes, body) : undefined;

export const refusalOfSweep = (body?: CaServiceResponse) =>
  isRefused(body) ? byCode(sweepCodes, body) : undefined;
