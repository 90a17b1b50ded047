/*
 * Compares the app's way from a pressed button to the OTP screen with the four requests sent bare.
 * Both plays open the login route first and measure a single step. The number and the consent are
 * entered before the app's step begins, so they don't count.
 */
import {sendHttp} from '@/device/sendHttp';
import {URL} from '@/trovik/onboarding/currentaccount/common/tables/URL';
import {APPLICANTS} from '~sandbox/bank/numbers';
import type {Play, Scenes} from '../scene';

const MOBILE = APPLICANTS.new;

const logIn: Play = async ({open, type, press, settle, measure, until}) => {
  await open('Login');
  await type('Enter Applicant Mobile Number', MOBILE);
  await press('I allow the Bank to contact me about this application.');
  await settle();
  await measure(async () => {
    await press('Get Verification Code');
    await until('Enter Verification Code');
  });
};

const bareCalls: Play = async ({open, measure, finish}) => {
  await open('Login');
  const body = JSON.stringify({mobileNo: MOBILE, caOnbId: MOBILE});
  await measure(async () => {
    // Each call is finished before the next is sent, so the waiting times add up instead of
    // overlapping.
    for (const path of [URL.GENERATE_TOKEN, URL.GET_APP_STATE, URL.VALIDATE_MERCHANT, URL.POST_CONSENT]) {
      await finish(
        sendHttp({method: 'POST', url: URL.HTTP_BASE_URL_PROD + path, headers: {}, body, limit: 30_000}),
      );
    }
  });
};

export const scenes: Scenes = {
  'From "Get Verification Code" to the OTP screen, waiting included / four bare calls': {
    own: logIn,
    against: bareCalls,
    withWaiting: true,
  },
};
