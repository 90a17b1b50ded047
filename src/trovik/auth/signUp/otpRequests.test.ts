import {store} from '@/trovik/core/state/store';
import {answerNext} from '~sandbox/testing/network';
import {fetchAppState} from './otpRequests';

test('an application is opened, then its OTP sent', async () => {
  const sent = answerNext({data: {appId: '77'}}, {data: {verificationToken: 'v'}});
  const request = {appType: 'PRM', requestType: 'PRM_ONB', mobileNo: '9000000001'};
  expect(await fetchAppState(request)).toBe(true);
  expect(store.getState()).toMatchObject({
    onBoardData: {onboardingMobileNo: '9000000001', appId: '77'},
    verificationToken: 'v',
  });
  expect(sent[1].headers).toMatchObject({latitude: '28.6139', customerhandlenumber: '9000000001'});
  expect(sent[1].headers).not.toHaveProperty('x-access-token');
});
