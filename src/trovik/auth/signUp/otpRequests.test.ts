import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {answerNext} from '~sandbox/testing/network';
import {fetchAppState} from './otpRequests';

test('an application is opened, then its OTP sent', async () => {
  const sent = answerNext({data: {appId: '77'}}, {data: {verificationToken: 'v'}});
  const request = {appType: 'PRM', requestType: 'PRM_ONB', mobileNo: AGENTS.teamLead};
  expect(await fetchAppState(request)).toBe(true);
  expect(store.getState()).toMatchObject({
    onBoardData: {onboardingMobileNo: AGENTS.teamLead, appId: '77'},
    verificationToken: 'v',
  });
  expect(sent[1].headers).toMatchObject({latitude: '28.6139', customerhandlenumber: AGENTS.teamLead});
  expect(sent[1].headers).not.toHaveProperty('x-access-token');
});
