import {act, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {addBusinessDocument} from '~sandbox/bank/currentAccount/businessDocuments';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {host} from '~sandbox/host/host';
import {afterProfile, INDIVIDUAL, inEdit, SOLE_PROPRIETOR} from '~sandbox/roots/scenes/currentAccountDetails';
import {expectTexts, openDetailStep, proceed, refusal, tickAll} from '~sandbox/testing/caDetails';
import {badGateway, inTurn, lost} from '~sandbox/testing/replies';
import {inFront, type Shown, shownRoute} from '~sandbox/testing/shown';
import {press, pressTwice, settle, tap, type} from '~sandbox/testing/user';
import {blankAddress} from './addressForm';

jest.useFakeTimers();

const PIN = '/validate/{pin}';
const PHOTO = '/shop-details-verification';
const ADDRESS = '/corr-address';
const FALLS_BACK = APPLICANTS.passingAsIndividual;
const CLOSED = 'The shop is closed in the photos. Please take them while it is open.';
const UNCHECKED = 'The photos could not be checked. Please take them again.';

beforeEach(() => host.answer('device.camera', {uri: 'file:///shop.jpg'}));

const open = (mobileNo: string, replies?: Replies, own?: Parameters<typeof afterProfile>[1]) =>
  openDetailStep('CorrAddressDetails', afterProfile(mobileNo, own), replies);

const takePhotos = () => tap('Front Shop', 'Inside Shop');
const sendPhotos = () => tap('Front Shop', 'Inside Shop', 'Verify');

async function fillIn() {
  await type('Shop Address', 'Shop 14');
  await type('Landmark', 'Bus stand');
  await tickAll();
}

const proceedButton = () => screen.getByRole('button', {name: 'Proceed'});

test("a sole proprietor's address and name come from the documents; the step needs verified photos", async () => {
  const state = {documents: []};
  addBusinessDocument(state, '1', 'GST');
  const {sent} = await open(SOLE_PROPRIETOR, {'/state/appId/{appId}': ok(state)});
  expect(screen.queryByLabelText('Shop Address')).toBeNull();
  await press('Verify');
  expectTexts('Please upload all Images');
  expect(proceedButton()).toBeDisabled();

  await takePhotos();
  await pressTwice('Verify');
  await settle();
  await type('Landmark', 'Bus stand');
  await tickAll();
  await proceed();

  const parts = {
    shopName: 'Sharma General Stores',
    transactionId: `CA${SOLE_PROPRIETOR}_s0`,
    isSoleProp: true,
    isPhotoVerReqd: true,
  };
  const position = expect.stringMatching(/^[\d.]+,[\d.]+$/);
  expect(sent(PHOTO)).toMatchObject([
    {
      body: {...parts, shopFrontImage: expect.anything()},
      headers: {shopfrontlatlong: position, shopinsidelatlong: position},
    },
    {body: {...parts, shopInsideImage: expect.anything()}},
  ]);
  expect(sent(ADDRESS)[0].body.data).toEqual({
    state: 'Delhi',
    city: 'New Delhi',
    zip: '110001',
    line1: 'Shop 14, Central Market, Lajpat Nagar',
    line2: store.getState().caPinCodeDetails?.address,
    line3: 'Bus stand',
    district: '',
  });
  expect(sent('/custOnbDetails')).toEqual([]);
  expect(shownRoute()).toBe('BusinessDetails');
});

test('an individual sees all that is missing; a photo does not wait for its position', async () => {
  const {sent} = await open(INDIVIDUAL);
  host.silence('device.position');
  await type('Landmark', '- -');
  await proceed();
  expect(screen.getAllByText('Please enter valid details')).toHaveLength(2);
  expectTexts('Please upload all Images', 'Please confirm the address.');

  await fillIn();
  await takePhotos();
  await proceed();
  expect(sent(ADDRESS)).toEqual([]);
  await press('Remove front shop photo');
  expect(screen.getByRole('button', {name: 'Upload'})).toBeDisabled();
  await tap('Front Shop', 'Upload');
  await proceed();

  expect(sent(PHOTO)[0]).toMatchObject({
    headers: {shopfrontlatlong: ','},
    body: {isSoleProp: false, isPhotoVerReqd: false},
  });
  expect(sent(PHOTO)[0].body).not.toHaveProperty('shopName');
  expect(shownRoute()).toBe('BusinessDetails');
});

const flags = afterProfile(SOLE_PROPRIETOR).state.caOnbFlowFlags;

test.each([
  ['an individual', {caOnbType: 'individual' as const}, 'i0 i1 i2', '205'],
  ['a sole proprietor', {}, 's0 s1 s2 s3 i0 i1 i2', '205'],
  [
    'a sole proprietor where individuals are not served',
    {caOnbFlowFlags: flags && {...flags, caIndividualFlag: false}},
    's0 s1 s2 s3',
    'solePropJourneyEnd',
  ],
])('the attempts of %s', async (_, own, attempts, failure) => {
  const {sent} = await open(APPLICANTS.withShopPhotosAlwaysRefused, {}, own);
  for (const _attempt of attempts.split(' ')) {
    await sendPhotos();
    if (screen.queryByText(CLOSED)) await tap('Ok');
  }
  const ids = sent(PHOTO).map(({body}) => body.transactionId.split('_')[1]);
  expect({...inFront(), attempts: [...new Set(ids)].join(' ')}).toEqual({
    route: 'FailureScreen',
    failure,
    attempts,
  });
});

test('the code of a refused front photo is not read, and the inside is not sent', async () => {
  const {sent} = await open(SOLE_PROPRIETOR, {[PHOTO]: refusal('SHP_ERR_033')});
  expectTexts('Unable to populate the Business address, please enter manually.');
  await sendPhotos();
  expectTexts(UNCHECKED);
  expect(sent(PHOTO)).toHaveLength(1);
});

test.each<[string, Reply, Shown, string]>([
  ['saved', ok(), {route: 'BusinessDetails'}, 'individual'],
  ['no reply', lost, {route: 'FailureScreen', failure: '181'}, 'soleProp'],
])(
  'a sole proprietor who goes on as an individual must agree to it, and the new type must be saved: %s',
  async (_, reply, end, onbType) => {
    await open(FALLS_BACK, {'/custOnbDetails': reply});
    await fillIn();
    for (let attempt = 0; attempt < 4; attempt++) {
      await sendPhotos();
      await tap('Ok');
    }
    await sendPhotos();
    await proceed();
    expectTexts('Please agree to an account in your own name.');
    await tickAll();
    await proceed();
    expect(inFront()).toEqual(end);
    expect(store.getState().caOnbType).toBe(onbType);
  },
);

test.each<[string, string, Reply, number]>([
  ['a refused look-up', 'Janpath', refusal('1'), 3],
  ['a look-up without a city', 'Janpath', ok({}), 3],
  ['a look-up answered by a gateway', 'Janpath', badGateway, 3],
  ['no reply to the look-up', 'Janpath', lost, 1],
  ['no reply, and an address in another script', '१२, जनपथ', lost, 1],
  ['an address without letters', '-', ok(), 0],
  ['no address', '', ok(), 0],
])('the step can not open with %s', async (_, address, reply, lookups) => {
  const place = afterProfile(INDIVIDUAL).state.caPinCodeDetails;
  const {sent} = await open(INDIVIDUAL, {[PIN]: reply}, {caPinCodeDetails: place && {...place, address}});
  expect({...inFront(), lookups: sent('/110001').length}).toEqual({
    route: 'FailureScreen',
    failure: 'AddressErr',
    lookups,
  });
});

test.each<[string, string, Reply, string, string?]>([
  [
    'an address refused with a reason',
    ADDRESS,
    refusal('8031', {}, 'The landmark is too long.'),
    'The landmark is too long.',
  ],
  [
    'an empty reply about the address',
    ADDRESS,
    ok(undefined, {code: '8030'}),
    'Something went wrong. Please try again.',
    'Error Code: 140',
  ],
  [
    'no reply about the consents',
    '/secured/consents',
    lost,
    'The consents could not be saved. Please try again.',
  ],
])(
  'the edit tells of %s, and returns to the review once it is saved',
  async (...[, path, reply, message, code]) => {
    const replies = {[path]: reply};
    const {sent} = await openDetailStep('EditCorrAddressDetails', inEdit, replies);
    await type('District', 'South');
    await proceed();
    expectTexts(message);
    expect(screen.queryByText(/^Error Code/)?.props.children).toBe(code);

    delete replies[path];
    await proceed();

    const saved = {...inEdit.state.corrAddressSaved?.saveCorrAddressReduxBody, district: 'South'};
    expect(sent(ADDRESS).map(({body}) => body.data)).toEqual([saved, saved]);
    expect(store.getState().corrAddressSaved.saveCorrAddressReduxBody).toEqual(saved);
    expect(shownRoute()).toBe('ReviewScreen');
  },
);

test('an address saved by a later edit is shown and sent, even if the consents of the edit were refused', async () => {
  const state = {documents: []};
  addBusinessDocument(state, '1', 'GST');
  const {sent} = await open(SOLE_PROPRIETOR, {
    '/state/appId/{appId}': ok(state),
    '/secured/consents': inTurn(ok(), refusal('1'), ok()),
  });
  await sendPhotos();
  await type('Landmark', 'Bus stand');
  await tickAll();
  await proceed();

  act(() => openRoute('EditCorrAddressDetails'));
  await type('Shop Address', 'Shop 15');
  await tickAll();
  await proceed();
  act(() => openRoute('CorrAddressDetails'));
  expectTexts('Shop 15');
  await proceed();

  const [first, edited, last] = sent(ADDRESS).map(({body}) => body.data);
  expect([edited, last]).toEqual([{...first, line1: 'Shop 15'}, edited]);
});

test("the edit's field has room for all of a document's long address", async () => {
  const line1 = 'Shop 14, Ground Floor, Central Market Complex, Lajpat Nagar II';
  const corrAddressSaved = {saveCorrAddressReduxBody: {...blankAddress, line1}};
  await openDetailStep('EditCorrAddressDetails', {...inEdit, state: {...inEdit.state, corrAddressSaved}});
  expect(screen.getByLabelText('Shop Address')).toHaveProp('maxLength', line1.length);
  await type('Shop Address', 'Shop 14');
  expect(screen.getByLabelText('Shop Address')).toHaveProp('maxLength', 50);
});
