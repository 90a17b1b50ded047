import {Cont} from '../constants/Cont';
import {FCont} from '../constants/FCont';
import {URL} from '../constants/URL';
import {getDoriBalance} from '../requests/accountRequests';
import {caHttpClient} from '../requests/caHttpClient';
import {type CaServiceResponse, isDone} from '../requests/replies';
import type {CustomerProfile} from '../state/customerProfile';

export const loginToCA = (mpin: string) =>
  caHttpClient.post(
    URL.Login_CA,
    {mpin, userSegment: Cont.category},
    {events: FCont.CA_CURRENT_ACCOUNT_USER_HOME_LOGIN_TO_CA, bringsSecret: true},
  );

export async function fetchProfile() {
  const events = FCont.CA_CURRENT_ACCOUNT_USER_HOME_GET_RESPONSE_FROM_API;
  return dataOf(
    await caHttpClient.post<CaServiceResponse<CustomerProfile>>(URL.CA_API_NO_MPIN, {}, {events}),
  );
}

export const fetchSweepBalance = async () =>
  dataOf(await getDoriBalance(FCont.CA_CURRENT_ACCOUNT_USER_HOME_GET_RESPONSE_FROM_DORI_BALANCE_API));

const dataOf = <Data>({body}: {body?: CaServiceResponse<Data>}) => (isDone(body) && body?.data) || undefined;
