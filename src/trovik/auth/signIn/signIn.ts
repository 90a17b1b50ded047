import {format} from 'date-fns/format';
import {versionCode} from '@/device/phone';
import {initTTS, translateText} from '@/host/TextToSpeech';
import {settings} from '@/settings';
import {readTime} from '@/shared/readTime';
import {jsonHeaders} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {getAddress, refreshLocationOrUseLast} from '@/trovik/core/phone/positions';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';
import {isUnboundDevice, type ServiceResponse, UNBOUND_DEVICE} from '@/trovik/core/requests/replies';
import {getDeviceID, refreshNativeHeaders, setJwtToken} from '@/trovik/core/session';
import type {UserProfile} from '@/trovik/core/state/areas/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {onRegisterDevice} from '../binding/openDeviceRegistration';
import {getDefaultValuesForSimBinding, toSimInfo} from '../binding/simBindingDefaults';
import {findObstacle, requestPermissions} from '../binding/simCards';

const isRelease = () => settings.buildType === 'release';

interface Credentials {
  mobileNo: string;
  password: string;
}

interface LoginData {
  configs?: unknown;
  lastLoginDate?: string | number | null;
}

/**
 * Signs in and opens the home. A failure is shown to the user. Nothing happens any more once `signal` has ended: somebody
 * else may sign in or sign up by then.
 */
export async function signIn(
  {mobileNo, password}: Credentials,
  onRefused: () => void,
  signal: AbortSignal,
): Promise<void> {
  // The user may have given the permission or inserted a SIM card since the screen opened.
  if (isRelease() && !store.getState().simInfo?.length && !(await requestPermissions())) return;

  const [position, phone] = await Promise.all([
    refreshLocationOrUseLast(signal),
    describePhone(),
    refreshNativeHeaders({apptype: 'PRM'}),
  ]);
  if (!position || signal.aborted) return;
  const placeIsKnown = saveUserState(position);

  const obstacle = phone.simInfo ? undefined : await findObstacle();
  if (obstacle && (isRelease() || obstacle !== CommonConst.INSERT_SIM_CARD_ERROR)) {
    return onErrorHandler({message2: obstacle});
  }

  const {value: isSignedIn} = await initiateAPICall({
    url: getApiUrl('USER_LOGIN'),
    headers: {...jsonHeaders, 'x-bsy-bn': versionCode},
    payload: () => {
      // The request must not carry an earlier session's token.
      setJwtToken(undefined);
      return {
        mobileNo,
        password,
        version: Number(`${Date.now()}${generateNumber(5, true)}`),
        ...(isRelease() ? phone : {deviceId: phone.deviceId}),
      };
    },
    whenIdle: 'sign-in',
    opensSignUp: true,
    ownRefusals: UNBOUND_DEVICE,
    read: (reply: ServiceResponse<LoginData>) => {
      if (isUnboundDevice(reply)) return offerRegistration(reply, mobileNo);
      dispatch.setAppConfiguration(reply.data?.configs);
      dispatch.setLastLogin(toLastLogin(reply.data?.lastLoginDate));
      return true;
    },
    onFailure: onRefused,
    signal,
  });
  if (isSignedIn) await fetchUserProfile(mobileNo, placeIsKnown, signal);
}

/** The data by which the bank decides whether the agent may sign in on this phone. */
async function describePhone() {
  const {simInfo: sims = []} = store.getState();
  if (sims.length === 0) return {deviceId: await getDeviceID(), simInfo: undefined};
  const phone = await getDefaultValuesForSimBinding(sims[0]);
  return {...phone, simInfo: sims.map(sim => toSimInfo(sim, phone.deviceId))};
}

/** Stores the agent's Indian state, which decides the language for reading aloud. */
async function saveUserState({latitude, longitude}: GeoPosition): Promise<void> {
  const {mystate} = await getAddress(latitude, longitude);
  if (mystate) dispatch.saveUserStateForTTS(mystate);
}

function offerRegistration({meta}: ServiceResponse, mobileNo: string): void {
  const reason = meta?.code === 'CS002' ? CommonConst.CS002 : (meta?.description ?? '');
  onErrorHandler({
    message2: reason + CommonConst.CS002_HINDI,
    registerButtonText: CommonConst.REGISTER_DEVICE,
    callbackfn: () => void onRegisterDevice(mobileNo),
  });
}

function toLastLogin(date: unknown): string | undefined {
  const time = readTime(date);
  return time ? format(time, 'dd-MM-yy  hh:mm aaa') : undefined;
}

const fetchUserProfile = (mobileNo: string, placeIsKnown: Promise<void>, signal: AbortSignal) =>
  initiateAPICall({
    url: getApiUrl('USER_PROFILE'),
    payload: {mobileNo},
    whenIdle: 'profile',
    signal,
    read: ({data}: ServiceResponse<UserProfile>) => {
      if (!data) return getAPITechnicalError();
      dispatch.saveUserDetails(data);
      track(EventConst.Trovik_USER_PROFILE_DASHBOARD);
      dispatch.setAppFlow('DASHBOARDFLOW');
      dispatch.isFirstTimeSpeak(true);
      if (['RET', 'RNM'].includes(data.category)) void placeIsKnown.then(prepareSpeech);
    },
  });

function prepareSpeech(): void {
  const {userState} = store.getState();
  translateText('', userState, '');
  initTTS(userState);
}
