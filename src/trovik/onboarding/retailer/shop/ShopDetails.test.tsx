import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch, store} from '@/trovik/core/state/store';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {RETAILERS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, forget, silence} from '~sandbox/host/answers';
import {atState, openRetailerStep, STATE, submit} from '~sandbox/testing/openRetailerStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {pass, press, pressEach, pressTwice, rest, settle, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'RetShopDetails';
const SUMMARY = 'DistributerProfileSummary';
const RETAILER = RETAILERS.atShop;
const SAVE = '/shop-details';
const GEOCODER = 'GeoLocation.getAddress';
const FAILED = 'Shop photo verification failed';

const shows = (text: string | RegExp) => !!screen.queryByText(text);
const hasRing = () => shows('Verifying shop photos, please wait.');

async function fillIn(own: Record<string, string> = {}) {
  const fields = {
    'Shop name*': 'Yadav Store',
    'Shop address line 1*': 'Shop 3',
    'Landmark*': 'Post office',
    'District*': 'Goa',
  };
  for (const [label, text] of Object.entries({...fields, ...own})) await type(label, text);
}

async function uploadPhotos() {
  for (const camera of ['Inside shop photo', 'Outside shop photo']) {
    await press(camera);
    await pressTwice('Submit');
  }
  await submit('Upload', 100);
}

/** Fills in the step and starts the check. The ring has just appeared. */
async function startCheck(mobileNo = RETAILER, opening?: Parameters<typeof openRetailerStep>[2]) {
  const sent = await openRetailerStep(ROUTE, mobileNo, opening);
  await fillIn();
  await uploadPhotos();
  await submit('Proceed', 0);
  return sent;
}

const analysis = (status: string, shopPhotoAnalysisStatus?: string) =>
  atState(5005, {
    shopPhotoAnalysisAppStore: {
      status,
      appStoreShopPhotoAnalysisInfo: shopPhotoAnalysisStatus && {shopPhotoAnalysisStatus},
    },
  });

test.each([
  ['a shop name of nothing but blanks', {'Shop name*': ' '.repeat(6)}, 'Please enter valid shop name'],
  ['a shop name of four letters', {'Shop name*': 'Ab cd'}, /^Shop Name \(Minimum/],
  ['a shop name of one word', {'Shop name*': 'Yadavs'}, /^Shop Name \(Minimum/],
  ['a shop without a landmark', {'Landmark*': ' '}, 'Please enter valid landmark'],
  ['a district of two letters', {'District*': 'G.o '}, 'District should be minimum 3 characters'],
  ['a shop without photos', {}, 'Please upload store picture'],
])('%s is refused', async (_, fields, told) => {
  await openRetailerStep(ROUTE, RETAILER);
  await fillIn(fields);
  await press('Proceed');
  screen.getByText(told);
});

test.each([ROUTE, 'OldShopDetails'] as const)(
  '%s: after a silent geocoder "Proceed" looks the address up, and what is typed stays',
  async route => {
    silence(GEOCODER);
    await openRetailerStep(route, RETAILER);
    await pass(11_000);
    expect(inFront()).toEqual({route});
    forget(GEOCODER);
    await fillIn();
    await press('Proceed');
    screen.getByText('Please enable your location for fetching pin');
    expect(inFront()).toEqual({route});
    await type('Landmark*', 'Temple');
    await settle();
    screen.getByDisplayValue('Temple');
    for (const value of ['110001', 'New Delhi']) screen.getByText(value);
  },
);

test.each([
  ['Please enable your location for fetching pin', {}, []],
  ['Please enter valid city', {pin: '110001'}, [ok({})]],
])('the error "%s" goes once the lookup has filled the field', async (told, found, first) => {
  answer(GEOCODER, found);
  const place = {...ok({city: 'New Delhi', state: 'Delhi'}), delay: 500};
  await openRetailerStep(ROUTE, RETAILER, {replies: {'/api/v1/pincodes/{pin}': inTurn(...first, place)}});
  await fillIn();
  forget(GEOCODER);
  await press('Proceed');
  screen.getByText(told);
  await pass(1000);
  expect(shows(told)).toBe(false);
});

test('rejected photos are taken again, and the approved ones lead to the summary', async () => {
  const sent = await startCheck(RETAILERS.withPhotosRejectedOnce);
  await pass(8000);
  screen.getByText(/● The shop seems to be closed.\s● The inside photo is blurred./);
  await pressEach('Retry', 'Upload');
  expect(inFront()).toEqual({route: ROUTE, popup: 'Please upload atleast 2 photo '});
  await press('Ok');
  await uploadPhotos();
  await submit('Proceed', 7500);
  screen.getByText('Shop Photo has been approved.');
  await rest(2500);
  expect(inFront()).toEqual({route: SUMMARY});

  expect(sent('/files')[1].query).toMatchObject({manualVerification: 'SHOP_PHOTO_AUTOMATED_VERIFICATION'});
  const registered = {body: {docType: 'SHOP_PHOTO', shopPhotoInternalResponseModel: {pages: 2}}};
  expect(sent('/docs')).toMatchObject([registered, registered]);
  expect(sent(SAVE)[1].body.data).toMatchObject({
    shopDetails: {
      landMark: 'Post office',
      addressLine2: expect.stringMatching('Janpath'),
      pinCode: '110001',
      state: 'Delhi',
    },
    latlongBasedShopDetails: {shopName: 'Yadav Store', landMark: '', addressLine2: ''},
  });
});

test('a second photo of one side is refused, and removing one asks for a new upload', async () => {
  await openRetailerStep(ROUTE, RETAILER);
  await uploadPhotos();
  screen.getByText(/^File Size: [\d.]+ MB$/);
  await press('Outside shop photo');
  expect(inFront()).toEqual({route: ROUTE, popup: 'Only 1 outside photos can be uploaded'});
  await pressEach('Ok', 'Remove photo 1');
  expect(shows(/^File Size|^Uploaded/)).toBe(false);
});

test('a photo that is replaced while it is being sent: only the new upload is registered', async () => {
  const slow = {...ok({fileRequestId: 'old'}), delay: 30_000};
  const sent = await openRetailerStep(ROUTE, RETAILER, {
    replies: {'/v2/files': inTurn(slow, ok({fileRequestId: 'new'}))},
  });
  await fillIn();
  await uploadPhotos();
  // As after a popup about something else.
  act(() => dispatch.toggleLoader(false));
  await pressEach('Remove photo 1', 'Outside shop photo', 'Submit');
  await submit('Upload', 100);
  await pass(30_000);
  await submit('Proceed', 0);
  expect(sent('/docs').map(({body}) => body.fileRequestId)).toEqual(['new']);
});

test.each<[string, Reply[], string, string?]>([
  ['a saved shop', [atState(5006)], SUMMARY],
  ['"PENDING", whatever else it says', [analysis('PENDING', 'FAILED'), atState(5006)], SUMMARY],
  ['a failed analysis', [analysis('SUCCESS', 'FAILED')], ROUTE, FAILED],
  ['a failure without details', [analysis('FAILED')], ROUTE, FAILED],
])('the check ends on %s', async (...[, replies, route, text]) => {
  await startCheck(RETAILER, {replies: {[STATE]: inTurn(...replies)}});
  await pass(5000);
  expect({...inFront(), hasRing: hasRing(), hasFailed: shows(FAILED)}).toEqual({
    route,
    hasRing: false,
    hasFailed: !!text,
  });
});

test('after "PENDING" the loader shows, and the mode stays manual', async () => {
  const sent = await startCheck(RETAILER, {replies: {[STATE]: analysis('PENDING')}});
  await pass(5000);
  expect([hasRing(), store.getState().toggleLoader]).toEqual([false, true]);
  await pass(36_000);
  expect({...inFront(), mode: store.getState().verificationMode}).toEqual({
    route: ROUTE,
    popup: MessageConst.SERVER_CONNECTION_FAILURE,
    mode: 'MANUAL',
  });
  expect(sent(STATE).filter(({headers}) => headers.lastrequestforshopphoto)).toHaveLength(1);
});

async function replacePhoto() {
  await pressEach('Remove photo 1', 'Outside shop photo', 'Submit');
  await submit('Upload', 100);
}

test.each<[string, number, Reply, string, (() => Promise<void>)?]>([
  ['a shop that was saved all the same', 1, atState(5006), SUMMARY],
  ['a shop that was not saved', 2, atState(5005), ROUTE],
  ['a state that is lost too', 1, lost, ROUTE],
  ['another landmark', 2, atState(5006), SUMMARY, () => type('Landmark*', 'Temple')],
  ['another photo', 2, atState(5006), SUMMARY, replacePhoto],
])('after a lost save, with %s: %s saves', async (...[, times, state, route, change]) => {
  const sent = await startCheck(RETAILER, {replies: {[SAVE]: inTurn(lost, ok({})), [STATE]: state}});
  await pass(1000);
  await press('Ok');
  await change?.();
  await submit('Proceed', 5000);
  expect([sent('/docs').length, sent(SAVE).length]).toEqual([times, times]);
  await pass(60_000);
  expect(inFront()).toEqual({route, popup: state === lost ? MessageConst.SOMETHING_WENT_WRONG : undefined});
});

async function correctLandmark() {
  await press('Ok');
  await type('Landmark*', 'Temple');
}

async function retakePhotos() {
  await press('Retry');
  await uploadPhotos();
}

test.each<[string, number, Reply[], Reply[], () => Promise<void>]>([
  [
    'a lost save worked late, so that the next is refused',
    2,
    [lost, refuse('No.')],
    [atState(5005), atState(5006)],
    () => press('Ok'),
  ],
  ['a save and its correction are lost', 3, [lost, lost, ok({})], [atState(5006)], correctLandmark],
  [
    'the result of a save is lost, and then its correction',
    3,
    [ok({}), lost, ok({})],
    [lost, lost, atState(5006)],
    correctLandmark,
  ],
  [
    'the photos are rejected, and the save of others is lost',
    2,
    [ok({}), lost],
    [analysis('FAILED'), atState(5006)],
    retakePhotos,
  ],
])('if %s: %s saves', async (...[, times, saves, states, change]) => {
  const sent = await startCheck(RETAILER, {replies: {[SAVE]: inTurn(...saves), [STATE]: inTurn(...states)}});
  await pass(62_000);
  await change();
  await submit('Proceed', 5000);
  await press('Ok');
  await submit('Proceed', 5000);
  expect({...inFront(), saves: sent(SAVE).length}).toEqual({route: SUMMARY, saves: times});
});

test('after a cancelled application the flow starts again', async () => {
  const sent = await startCheck(RETAILER, {replies: {[STATE]: analysis('CANCELLED', 'FAILED')}});
  await pass(5000);
  await submit('OK', 100);
  expect({...inFront(), cancellations: sent('/application/cancel').length}).toEqual({
    route: 'sendotp',
    cancellations: 1,
  });
});

test('without a decision it asks every three seconds and ends silently; the next check asks only twice', async () => {
  const sent = await startCheck(RETAILER, {replies: {[STATE]: atState(5005)}});
  const flags = () => sent(STATE).map(({headers}) => headers.lastrequestforshopphoto);
  await pass(3500);
  expect({...inFront(), flags: flags(), hasRing: hasRing()}).toEqual({
    route: ROUTE,
    flags: [],
    hasRing: true,
  });
  await pass(58_000);
  expect({...inFront(), flags: flags(), hasRing: hasRing()}).toEqual({
    route: ROUTE,
    flags: [...Array(19).fill('false'), 'true'],
    hasRing: false,
  });
  await submit('Proceed', 62_000);
  expect(flags().slice(20)).toEqual(['false', 'true']);
  expect(sent(SAVE)).toHaveLength(2);
});

test('the loader shows while the last request is out, and only the first decision counts', async () => {
  const undecided = Array<Reply>(18).fill(atState(5005));
  const late = {...atState(5006), delay: 6000};
  const last = {...analysis('FAILED'), delay: 2000};
  await startCheck(RETAILER, {replies: {[STATE]: inTurn(...undecided, late, last)}});
  await pass(61_000);
  expect([hasRing(), store.getState().toggleLoader]).toEqual([false, true]);
  await pass(10_000);
  expect({...inFront(), hasFailed: shows(FAILED)}).toEqual({route: ROUTE, hasFailed: true});
});

test('the check ends when its screen is left', async () => {
  const sent = await startCheck();
  act(() => openRoute('RetailerOnboardingDashboard'));
  await pass(70_000);
  expect({...inFront(), reads: sent(STATE)}).toEqual({route: 'RetailerOnboardingDashboard', reads: []});
  await submit('Resume Application', 100);
  expect(hasRing()).toBe(false);
});

test('a session that expires during the check ends ring, loader and requests', async () => {
  const expired = refuse('Session expired', {code: '999998'});
  const sent = await startCheck(RETAILER, {replies: {[STATE]: expired}});
  await pass(5000);
  await submit('Ok', 70_000);
  expect({...inFront(), hasRing: hasRing(), reads: sent(STATE).length}).toEqual({
    route: 'login',
    hasRing: false,
    reads: 1,
  });
});

test('with one photo: none is submitted without a capture or an id, and the shop is saved once', async () => {
  const sent = await openRetailerStep('OldShopDetails', RETAILER, {
    replies: {'/api/v1/files': inTurn(ok({}), ok({fileRequestId: 'file-1'}))},
  });
  await fillIn();
  await pressEach('Upload shop photos*', 'Capture');
  await pass(1000);
  answer('device.camera', null);
  await pressEach('Retake', 'Submit');
  expect({...inFront(), uploads: sent('/files')}).toEqual({
    route: 'OldShopDetails',
    popup: 'Please upload store picture',
    uploads: [],
  });
  forget('device.camera');
  await pressEach('Ok', 'Retake');
  await pass(1000);
  await submit('Submit', 100);
  expect({...inFront(), registrations: sent('/docs')}).toEqual({
    route: 'OldShopDetails',
    popup: MessageConst.API_TECHNICAL_ERROR,
    registrations: [],
  });
  await press('Ok');
  await submit('Submit', 100);
  await submit();
  expect({...inFront(), registrations: sent('/docs').length, saves: sent(SAVE).length}).toEqual({
    route: SUMMARY,
    registrations: 1,
    saves: 1,
  });
});

test('with one photo: nothing is registered if the step was left during the upload', async () => {
  const slow = {...ok({fileRequestId: 'file-1'}), delay: 5000};
  const sent = await openRetailerStep('OldShopDetails', RETAILER, {replies: {'/api/v1/files': slow}});
  await pressEach('Upload shop photos*', 'Capture', 'Submit');
  act(() => openRoute('RetailerOnboardingDashboard'));
  await pass(6000);
  expect({...inFront(), uploads: sent('/files').length, registrations: sent('/docs').length}).toEqual({
    route: 'RetailerOnboardingDashboard',
    uploads: 1,
    registrations: 0,
  });
});
