import {useState} from 'react';
import {FCont} from '../constants/FCont';
import {refusalOfCheck} from '../passcode/passcodeRefusals';
import {getProfileWithPasscode} from '../requests/accountRequests';
import {isDone} from '../requests/replies';
import type {CustomerProfile} from '../state/customerProfile';

/** Reads the profile anew each time the screen opens, by the request that checks the passcode. */
export function useProfile() {
  const [profile, setProfile] = useState<CustomerProfile>();
  const [isAccepted, setAccepted] = useState(false);

  async function getBusinessProfile(passcode: string) {
    const {body} = await getProfileWithPasscode(passcode, FCont.CA_PROFILE_SCREEN_CUSTOMER_GET_BUSINESS);
    const refusal = refusalOfCheck(body);
    if (isDone(body)) setProfile(body?.data);
    if (!refusal) setAccepted(true);
    return refusal;
  }

  return {profile, isAccepted, getBusinessProfile};
}
