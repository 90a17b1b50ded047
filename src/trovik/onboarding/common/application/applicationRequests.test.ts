import type {FacePid} from '@/host/KestrovaApp';
import {setLocation} from '@/trovik/core/phone/positionHolder';
import {setNativeHeaders} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {AGENTS, RETAILERS} from '~sandbox/bank/numbers';
import {readBody} from '~sandbox/bank/request';
import {awaitVerdict, getKUAConsent, getPRMCustomerDetails, sendAadhaarDoc} from '../identity/identityCheck';
import {fetchAppState, postPanConsent, uploadFiles, uploadShopDetailDoc} from './applicationRequests';

interface Sent {
  at: number;
  path: string;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: the bodies have no common shape
  body: any;
}

const sent: Sent[] = [];
let appState: string;

beforeEach(() => {
  sent.length = 0;
  appState = '5002.5';
  dispatch.saveCustomerId('customer-1');
  setLocation({latitude: 28.61390001, longitude: 77.209});
  globalThis.fetch = (async (url: string, {headers, body}: {headers: Sent['headers']; body: unknown}) => {
    const path = new URL(url).pathname.replace('/trovikapp', '');
    sent.push({at: Date.now(), path, headers, body: readBody(body)});
    const data = {
      appId: 'application-1',
      verificationToken: 'otp-1',
      fileRequestId: 'file-1',
      appState,
      street: null,
      city: 'Agra',
      pinCode: '282001',
    };
    return {status: 200, text: async () => JSON.stringify({meta: {status: 0}, data})};
  }) as never;
});

test("opens a customer's application, then files documents and consents under it", async () => {
  const phone = {imeiinfo: '350000000000017'};
  setNativeHeaders({...phone, apptype: 'PRM', customerhandlenumber: AGENTS.teamLead});
  expect(await fetchAppState({appType: 'RET', mobileNo: RETAILERS.new})).toBe(true);
  expect(store.getState()).toMatchObject({
    onBoardData: {onboardingMobileNo: RETAILERS.new, appId: 'application-1'},
    verificationToken: 'otp-1',
  });
  expect(await postPanConsent('RET')).toBe(true);
  expect(await uploadFiles('data:image/jpg;base64,AA==', 'RET', 'SHOP_PHOTO')).toBe(true);

  expect(sent.map(({path}) => path)).toEqual([
    '/api/v3/application/state',
    '/v2/otp/send',
    '/v3/consents',
    '/api/v1/files',
    '/api/v1/docs',
  ]);
  const [application, otp, consent, , document] = sent;
  const own = {...phone, apptype: 'RET', latitude: '28.613900'};
  expect(application.headers).toMatchObject({...own, customerhandlenumber: RETAILERS.new});
  expect(otp.headers).toMatchObject(own);
  expect(otp.headers).not.toHaveProperty('customerhandlenumber');
  expect(otp.body).toMatchObject({requestType: 'RET_ONB', customerId: RETAILERS.new});
  expect(consent.body).toMatchObject({
    data: {consents: [{consentType: 'PAN', consent: true, mobileNumber: RETAILERS.new}]},
    meta: {appId: 'application-1', appType: 'RET'},
    verToken: 'otp-1',
  });
  expect(document.body).toMatchObject({
    fileRequestId: 'file-1',
    docType: 'SHOP_PHOTO',
    metaRequestDTO: {appType: 'RET', applicationId: 'application-1'},
  });
});

test('registers a shop photo with what its upload replied', async () => {
  const shopPhotoInternalResponseModel = {score: 1};
  await uploadShopDetailDoc({
    appType: 'RET',
    docType: 'SHOP_PHOTO',
    fileRequestId: 'file-2',
    shopPhotoInternalResponseModel,
  });
  expect(sent[0].body).toMatchObject({fileRequestId: 'file-2', shopPhotoInternalResponseModel});
});

const capture = {by: 'FACE_AUTHENTICATION', pid: {} as FacePid} as const;
const claim = {appType: 'RET', number: '1234567890123456', capture} as const;

async function checkIdentity() {
  await getKUAConsent('RET', claim.number, {1: true, 2: true, 4: true});
  const accepted = await sendAadhaarDoc(claim);
  return accepted && awaitVerdict('RET', accepted);
}

test('checks who a retailer is, and files the address in two lines', async () => {
  const verdict = await checkIdentity();
  if (verdict?.end !== 'accepted') throw new Error('The check did not pass');
  await getPRMCustomerDetails('RET', verdict.identity);

  const [consents] = sent;
  expect(consents.body.data.consents).toHaveLength(3);
  expect(consents.body.data.consents[0]).toMatchObject({consent: true, consentMode: 'VDI-BIOMETRIC'});
  expect(sent.at(-1)?.body.data).toMatchObject({addressLine1: '', addressLine2: 'Agra, 282001'});
});

test('asks for the verdict 20 times, at first every second, later every three seconds', async () => {
  jest.useFakeTimers();
  appState = '5002';
  const verdict = checkIdentity();
  await jest.runAllTimersAsync();
  expect(await verdict).toMatchObject({
    end: 'undecided',
    message: expect.stringMatching(/^We are not able to connect/),
  });
  const reads = sent.filter(({path}) => path.endsWith('/state/phone')).map(({at}) => at);
  const pauses = reads.slice(1).map((at, index) => (at - reads[index]) / 1000);
  expect(pauses).toEqual([...Array(10).fill(1), ...Array(9).fill(3)]);
});
