import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {StepStateMap} from '@/trovik/core/state/areas/distributor';
import {dispatch} from '@/trovik/core/state/store';
import {upToOffice} from '~sandbox/bank/distributors';
import {DISTRIBUTORS, RENEWALS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls, forget, silence} from '~sandbox/host/answers';
import {callsOf} from '~sandbox/testing/hostCalls';
import {openDistributorStep, pressTwiceAndWait} from '~sandbox/testing/openDistributorStep';
import {badGateway} from '~sandbox/testing/replies';
import {inFront, popup, shownRoute} from '~sandbox/testing/shown';
import {pass, press, settle, tap, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'DistributorOfficeLocation';
const REJECTED = DISTRIBUTORS.withRejectedOfficePhotos;
const NEXT_DISTRIBUTOR = DISTRIBUTORS.atProfile;
const SAVE = '/save/dist-office';
const PDF = 'ImageToPdfModule.convertPicturesToPdf';

async function takePhotos(...paths: (string | undefined)[]) {
  for (const uri of paths) {
    answer('device.camera', uri ? {uri} : null);
    await press('Click firm photos');
  }
}

test('a new office: the position fills the address, two to four photos go as one PDF, and it is saved', async () => {
  const sent = await openDistributorStep(ROUTE);
  await press('Proceed');
  expect(screen.getAllByText('Please enter shop name')).toHaveLength(2);
  for (const label of ['Shop name', 'Office address 1', 'Landmark', 'District']) await type(label, label);
  await press('Proceed');
  expect(inFront()).toEqual({route: ROUTE, popup: 'Please upload office photos'});
  await tap('Ok');
  await takePhotos('a', undefined);
  await press('Upload');
  expect(inFront()).toEqual({route: ROUTE, popup: 'Please upload atleast 2 photo '});
  await tap('Ok');
  await takePhotos('b', 'c', 'd', 'e');
  expect(inFront()).toEqual({route: ROUTE, popup: 'Only 4 files can be uploaded'});
  await tap('Ok');
  await press('Remove photo 2');
  answer('device.position', {latitude: 19, longitude: 73});
  await pressTwiceAndWait('Upload');
  screen.getByText('Uploaded Successfully');
  await pressTwiceAndWait('Proceed');

  const [[paths, fileName]] = callsOf(PDF);
  expect([paths, fileName]).toEqual([
    '["a","c","d"]',
    expect.stringMatching(`^${DISTRIBUTORS.new}_SHOP_PHOTO_\\d{13}$`),
  ]);
  expect(sent('/files')).toMatchObject([
    {
      headers: {'x-access-token': `distributor-${DISTRIBUTORS.new}`, latitude: '19.000000'},
      body: {file: {name: `${fileName}.pdf`}},
    },
  ]);
  expect(sent('/doc-store')).toMatchObject([
    {body: {docType: 'SHOP_PHOTO', fileName, fileRequestId: expect.any(String)}},
  ]);
  expect(sent(SAVE)).toMatchObject([
    {
      body: {
        distOfficeData: {
          officeAddress2: expect.stringMatching(/^12, Janpath/),
          pincode: '110001',
          city: 'New Delhi',
        },
      },
    },
  ]);
  expect(shownRoute()).toBe('SettlementAccountDetails');
});

test.each<[string, Replies, string | undefined, number]>([
  ['no PDF in time', {}, 'Something went wrong', 0],
  ['no file id', {'/api/v1/files': ok({})}, 'Something went wrong', 0],
  ['a refused upload', {'/api/v1/files': refuse('Too large.')}, 'Too large.', 0],
  ['a refused registration', {'/doc-store': refuse('Not filed.')}, 'Not filed.', 1],
  ['success', {}, undefined, 1],
])('rejected photos are uploaded again, with %s', async (what, replies, told, registrations) => {
  const sent = await openDistributorStep(ROUTE, {distributor: REJECTED, replies});
  if (what === 'no PDF in time') silence(PDF);
  await takePhotos('a', 'b');
  await pressTwiceAndWait('Upload');
  expect(inFront()).toEqual({route: ROUTE, popup: told});
  if (told) await tap('Ok');
  screen.getByLabelText('Photo 2');
  screen.getByText(told ? 'Document Rejected' : 'Uploaded Successfully');
  expect(!!screen.queryByText('Document Reject Reason')).toBe(!!told);
  expect(sent('/doc-store')).toHaveLength(registrations);
});

type Login = [route: 'distributorVerifyOtp' | 'RetailerRekycVerifyOtp', mobileNo: string];

async function logIn([route, keymobile]: Login) {
  act(() => openRoute(route, {keymobile, keytoken: 'otp-1'}));
  await type('Enter verification code', '123456');
  await press('Verify');
}

/** Presses "Upload", and switches the loader off, as a popup about something else does. */
async function beginUpload() {
  await takePhotos('a', 'b');
  await press('Upload');
  await settle();
  act(() => dispatch.toggleLoader(false));
}

test.each<[string, registrations: number, login?: Login]>([
  ['the agent has gone back to the dashboard', 1, undefined],
  ['the same distributor has logged in again', 1, ['distributorVerifyOtp', DISTRIBUTORS.new]],
  ['another distributor has logged in', 0, ['distributorVerifyOtp', NEXT_DISTRIBUTOR]],
  ['a retailer has logged in', 0, ['RetailerRekycVerifyOtp', RENEWALS.atTheShop]],
])('photos are still being sent, and %s: %i registrations', async (_, registrations, login) => {
  const slow = {...ok({fileRequestId: 'file-1'}), delay: 10_000};
  const sent = await openDistributorStep(ROUTE, {replies: {'/api/v1/files': slow}});
  await beginUpload();
  if (login) await logIn(login);
  else act(() => openRoute('distributorOnb'));
  await pass(11_000);
  expect(shownRoute()).toMatch(/Onb$|Dashboard$/);
  expect([sent('/files').length, sent('/doc-store').length]).toEqual([1, registrations]);
});

test.each([
  ['upload', 'the same distributor', 1, 1, DISTRIBUTORS.new],
  ['upload', 'the next one', 0, 0, NEXT_DISTRIBUTOR],
  ['registration', 'the next one', 1, 0, NEXT_DISTRIBUTOR],
])('the %s waits for a position, and %s logs in: %i uploads, %i registrations', async (...row) => {
  const [waiting, , uploads, registrations, mobileNo] = row;
  const sent = await openDistributorStep(ROUTE);
  const here = {latitude: 28.6139, longitude: 77.209};
  const waits = waiting === 'upload' ? [10_000] : [0, 10_000];
  answer('device.position', () => new Promise(found => setTimeout(found, waits.shift() ?? 0, here)));
  await beginUpload();
  await logIn(['distributorVerifyOtp', mobileNo]);
  await pass(11_000);
  expect([sent('/files').length, sent('/doc-store').length]).toEqual([uploads, registrations]);
});

const withoutCity = {
  '/get/dist-office': ok({distOfficeData: {...upToOffice.distOfficeData, city: null}, docId: 'document-1'}),
};

test('a saved office without a city keeps its names, and gets its place from the position', async () => {
  answer('GeoLocation.getAddress', {pin: '400001', address: 'Fort'});
  await openDistributorStep(ROUTE, {replies: withoutCity});
  for (const shown of ['400001', 'Mumbai', 'Maharashtra']) screen.getByText(shown);
  for (const kept of ['Agarwal Telecom', 'Connaught Place']) screen.getByDisplayValue(kept);
});

/** Opens an office that is saved without PIN code, city and state, so that the bank is asked for them. */
async function openWithoutPlace(reply: Reply) {
  const {pincode, city, state, ...distOfficeData} = upToOffice.distOfficeData;
  const replies: Replies = {
    '/get/dist-office': ok({distOfficeData, docId: 'document-1'}),
    '/pincodes/{pin}': reply,
  };
  const sent = await openDistributorStep(ROUTE, {replies});
  await press('Ok');
  delete replies['/pincodes/{pin}'];
  await pressTwiceAndWait('Proceed');
  return () => sent(SAVE).map(({body}) => body.distOfficeData);
}

test('a lookup without an answer is repeated, and the user sees the place before it is saved', async () => {
  const saved = await openWithoutPlace(badGateway);
  expect(saved()).toEqual([]);
  for (const shown of ['110001', 'New Delhi', 'Delhi']) screen.getByText(shown);
  await pressTwiceAndWait('Proceed');
  expect(saved()).toMatchObject([{pincode: '110001', city: 'New Delhi', state: 'Delhi'}]);
});

test('an office whose PIN code the bank refuses is saved without its place', async () => {
  const saved = await openWithoutPlace(refuse('Unknown.'));
  expect(saved()).toMatchObject([{pincode: '', city: '', state: ''}]);
});

test('a silent address lookup ends in a message, and the office is saved as it is', async () => {
  silence('GeoLocation.getAddress');
  const sent = await openDistributorStep(ROUTE, {replies: withoutCity});
  await pass(10_000);
  expect(inFront()).toEqual({route: ROUTE, popup: 'Something went wrong'});
  await tap('Ok');
  await pressTwiceAndWait('Proceed');
  expect(sent(SAVE)).toMatchObject([{body: {distOfficeData: {...upToOffice.distOfficeData, city: ''}}}]);
});

test.each<[string, fixes: number, presses: number, city: string]>([
  ['"Proceed" first reads the office', 0, 2, 'New Delhi'],
  ['an office that was read is saved without its place', 1, 1, ''],
])('when the phone has no position, %s', async (_, fixes, presses, city) => {
  const sent = await openDistributorStep('distributorOnb', {distributor: REJECTED, replies: withoutCity});
  const positions = Array(fixes).fill({latitude: 28.6139, longitude: 77.209});
  answer('device.position', () => positions.pop() ?? Promise.reject({code: 2}));
  await press('Distributor office details');
  await settle();
  expect(inFront()).toEqual({route: ROUTE, popup: 'Location provider not available'});
  await tap('Ok');
  forget('device.position');
  for (let pressed = 0; pressed < presses; pressed += 1) await pressTwiceAndWait('Proceed');
  const office = {...upToOffice.distOfficeData, city};
  expect(sent(SAVE)).toMatchObject([{body: {distOfficeData: office}}]);
});

test('nothing follows an expired session', async () => {
  await openDistributorStep(ROUTE, {replies: {'/get/dist-office': {status: 401, body: ''}}});
  expect(popup()?.message2).toMatch(/^Session expired/);
  expect(calls.map(({name}) => name)).not.toContain('GeoLocation.getAddress');
});

const locked: StepStateMap = {office: 'PENDING', settlement: 'COMPLETED_LOCKED'};

test.each<[string, string, Parameters<typeof openDistributorStep>[1]]>([
  [
    'the next unfinished step',
    'SecurityDeposit',
    {state: {distAppStates: {...locked, security: 'PENDING_LOCKED'}}},
  ],
  ['the dashboard, if there is none', 'distributorOnb', {state: {distAppStates: locked}}],
  ['the summary, if it came from there', 'Summary', {state: {distAppStates: locked}, fromScreen: 'Summary'}],
  [
    'a message, if it is refused',
    ROUTE,
    {replies: {[SAVE]: {body: {meta: {status: 1, description: 'Refused.'}, data: {}}}}},
  ],
])('the save leads to %s', async (_, route, opening) => {
  await openDistributorStep(ROUTE, {distributor: REJECTED, ...opening});
  await pressTwiceAndWait('Proceed');
  expect(inFront()).toEqual({route, popup: route === ROUTE ? 'Refused.' : undefined});
});
