import {useState} from 'react';
import {FCont} from '../constants/FCont';
import {refusalOfCheck} from '../passcode/passcodeRefusals';
import {getProfileWithPasscode} from '../requests/accountRequests';
import {isDone} from '../requests/replies';
import {currentAccountOf} from '../state/customerProfile';
import {useHolder} from '../state/store';
import type {Access} from './statementRequests';

/** Keeps the passcode while the screen is open, because every statement of the current account needs it. */
export function useAccess() {
  const stored = currentAccountOf(useHolder('customerProfile'));
  const [access, setAccess] = useState<Access>();

  async function handleClick(passcode: string) {
    const {body} = await getProfileWithPasscode(passcode, FCont.CA_TRANSACTION_HISTORY_GET_CUSTOMER_PROFILE);
    if (!body) return undefined;
    const refusal = refusalOfCheck(body);
    if (refusal) return refusal;
    setAccess({
      passcode,
      accountNumber: stored?.accountNumber || currentAccountOf(body.data)?.accountNumber,
      email: isDone(body) ? body.data?.emailAddressMAp?.PRIMARY : undefined,
    });
    return undefined;
  }

  return {access, handleClick};
}
