import {useState} from 'react';
import {type PasscodeRefusal, refusalOfCheck} from '../passcode/passcodeRefusals';
import {isDone} from '../requests/replies';
import {caCustomerProfile, caDoriBalance, store} from '../state/store';
import {fetchProfile, fetchSweepBalance, loginToCA} from './dashboardRequests';
import {useHostSession} from './useHostSession';

export function usePasscodeLogin() {
  const checkSession = useHostSession();
  const [isLoggedIn, setLoggedIn] = useState(false);

  async function validateMpin(passcode: string): Promise<PasscodeRefusal | undefined> {
    const session = checkSession();
    if (session !== 'ready') return session === 'missing' ? 'technicalIssue' : undefined;

    const {body} = await loginToCA(passcode);
    if (isDone(body) && body?.data != null) {
      store.dispatch(caCustomerProfile(await fetchProfile()));
      store.dispatch(caDoriBalance(await fetchSweepBalance()));
    }
    const refusal = refusalOfCheck(body);
    setLoggedIn(!refusal);
    return refusal;
  }

  return {isLoggedIn, validateMpin};
}
