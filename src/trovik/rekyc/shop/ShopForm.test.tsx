import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {RENEWALS} from '~sandbox/bank/numbers';
import {savedShop} from '~sandbox/bank/rekyc/renewals';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls, forget, silence} from '~sandbox/host/answers';
import {textsUnder} from '~sandbox/testing/drawn';
import {openRenewalStep, popupText} from '~sandbox/testing/renewals';
import {badGateway, inTurn, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, pressTwice, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const REKYC = 'RetailerRekycShopDetail';
const UPDATE = 'ShopEditAddressDetails';
const SAVED = 'GET /rekyc2/shop-details';
const PDF = 'ImageToPdfModule.convertPicturesToPdf';
const ONLINE = 'InternetConnectionModule.isConnected';
const GEOCODER = 'GeoLocation.getAddress';
const WRONG = 'Something went wrong';
const NO_ADDRESS = 'Please enter shop address';
const HERE = '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India';

const textIn = (label: string) => screen.getByLabelText(label).props.value;
const shownAddress = () => textsUnder('Address')[0];
const isShown = (text: string) => !!screen.queryByText(text);

async function pressAndWait(control: string) {
  await pressTwice(control);
  await rest();
}

async function takePhotos(...sides: string[]) {
  for (const side of sides) {
    answer('device.camera', {uri: side});
    await press(`${side} shop photo`);
  }
}

describe('in a re-KYC', () => {
  test('saved details are sent back with the id of the nature of business and the new photos', async () => {
    const renewed = ok({fileRequestId: 'file-new'}, {token: 'renewal-of-the-upload'});
    const sent = await openRenewalStep(REKYC, {'/file-upload': renewed});
    await press('Proceed');
    expect(screen.getAllByText('Please click shop photo')).toHaveLength(2);
    await takePhotos('Outside');
    await press('Upload');
    expect(popupText()).toBe('Please upload atleast 2 photo ');
    await press('Ok');
    await takePhotos('Inside');
    await type('Shop no/Name of Premises building', '(14-B), 2/3');
    await pressEach('Nature of business', 'Chemist');
    await pressAndWait('Upload');
    await pressAndWait('Proceed');

    expect(calls.find(({name}) => name === PDF)?.args[0]).toBe('["Inside","Outside"]');
    const headers = {'x-access-token': 'renewal-9000000701'};
    expect(sent('/file-upload')).toMatchObject([{headers, query: {actorType: 'RET'}}]);
    const body = {...savedShop, shopNumber: '14B, 2/3', natureOfBusiness: '3', fileRequestId: 'file-new'};
    expect(sent('/update/shop-details')).toEqual([
      expect.objectContaining({headers: expect.objectContaining(headers), body}),
    ]);
    expect(shownRoute()).toBe('RetailerRekycSummary');
  });

  test('an agent who is refused passes the check after walking to the shop', async () => {
    const sent = await openRenewalStep('RetailerRekycDashboard', {}, RENEWALS.awayFromTheShop);
    await pressAndWait('Resume Application');
    expect([popupText(), sent('/getstatic-contents')]).toEqual([
      expect.stringMatching(/^You are not at/),
      [],
    ]);
    await press('Ok');
    await rest();
    answer('device.position', {latitude: 28.62, longitude: 77.209});
    await press('Resume Application');
    await rest();
    expect([popupText(), textIn('Shop name')]).toEqual([undefined, savedShop.shopName]);
    expect(sent('/deviationCheck')[1].headers).toMatchObject({
      usecase: 'RETAILER-REKYC-TROVIK',
      customermobile: RENEWALS.awayFromTheShop,
    });
  });

  test('without a position nothing is requested', async () => {
    const sent = await openRenewalStep('RetailerRekycDashboard');
    answer('device.position', () => Promise.reject({code: 2}));
    await pressAndWait('Resume Application');
    expect([shownRoute(), popupText(), sent('').length]).toEqual([
      REKYC,
      'Location provider not available',
      1,
    ]);
  });

  test('a late pin-code reply keeps what was typed meanwhile, and a long address is cut', async () => {
    answer(GEOCODER, {address: 'a'.repeat(130), pin: '400001'});
    const late = {...ok({city: 'Mumbai', state: 'Maharashtra'}), delay: 5000};
    await openRenewalStep(REKYC, {[SAVED]: refuse('None yet'), '/pincodes/400001': late});
    await press('Ok');
    await type('Shop name', 'Typed');
    await pass(5000);
    expect([textIn('Shop name'), shownAddress(), isShown('Mumbai')]).toEqual([
      'Typed',
      'a'.repeat(125),
      true,
    ]);
  });

  test('a choice that was made before the saved details came is sent with them', async () => {
    const replies: Replies = {[SAVED]: badGateway};
    const sent = await openRenewalStep(REKYC, replies, RENEWALS.atDeclarations);
    await pressEach('Ok', 'Nature of business', 'Chemist');
    delete replies[SAVED];
    await pressAndWait('Proceed');
    await pressAndWait('Proceed');
    expect(sent('/update/shop-details')).toMatchObject([{body: {...savedShop, natureOfBusiness: '3'}}]);
  });

  test('"Proceed" waits for what is still loading, and requests nothing twice', async () => {
    const late = {...ok({city: 'New Delhi', state: 'Delhi'}), delay: 5000};
    const sent = await openRenewalStep(REKYC, {[SAVED]: refuse('None yet'), '/pincodes/110001': late});
    const requests = sent('').length;
    await pressEach('Ok', 'Proceed');
    expect(popupText()).toBe('the loader is on');
    await pass(5000);
    expect([popupText(), shownAddress(), sent('').length]).toEqual([undefined, HERE, requests]);
  });

  test.each<[string, Replies, popup: string | undefined, address: string, requests: number]>([
    ['the check gets no answer', {'/deviationCheck': badGateway}, WRONG, '-', 1],
    ['the session has expired at the check', {'/deviationCheck': unauthorized}, SESSION_EXPIRED, '-', 1],
    ['the lists are refused', {'/getstatic-contents': refuse('No')}, WRONG, '-', 2],
    ['there are no natures of business', {'/getstatic-contents': ok({})}, WRONG, '-', 2],
    ['the saved details are refused', {[SAVED]: refuse('None yet')}, 'None yet', HERE, 4],
    [
      'the saved details lack the address',
      {[SAVED]: ok({...savedShop, addressLine2: null})},
      undefined,
      HERE,
      4,
    ],
    ['the saved details get no answer', {[SAVED]: badGateway}, WRONG, HERE, 4],
    ['the session has expired at the details', {[SAVED]: unauthorized}, SESSION_EXPIRED, '-', 3],
  ])('%s', async (_, replies, popup, address, requests) => {
    const sent = await openRenewalStep(REKYC, replies);
    expect([popupText(), shownAddress(), sent('').length]).toEqual([popup, address, requests]);
  });

  test.each<[string, district: string, found: object, first: Reply[]]>([
    ['the position had no address', savedShop.district, {pin: '110001'}, []],
    ['the bank has refused the PIN code', savedShop.district, {pin: '110001', address: 'A'}, [refuse('No.')]],
    ['an earlier field is empty too', '', {pin: '110001'}, []],
  ])('"Proceed" looks the address up if only that is missing: %s', async (_, district, found, first) => {
    const place = {...ok({city: 'New Delhi', state: 'Delhi'}), delay: 500};
    answer(GEOCODER, found);
    await openRenewalStep(REKYC, {
      [SAVED]: ok({...savedShop, addressLine2: null, district}),
      '/pincodes/110001': inTurn(...first, place),
    });
    if (popupText()) await press('Ok');
    forget(GEOCODER);
    await press('Proceed');
    screen.getByText(district ? NO_ADDRESS : 'Please enter district');
    await rest();
    expect([shownAddress(), isShown(NO_ADDRESS), popupText()]).toEqual([
      district ? HERE : '-',
      false,
      undefined,
    ]);
  });

  test.each<[string, object, shopName: string, shown: string[]]>([
    [
      'an unknown nature of business',
      {natureOfBusiness: '99'},
      savedShop.shopName,
      ['Mobile and recharge shop', 'Uploaded Successfully'],
    ],
    [
      'rejected photos',
      {docStatus: '4005'},
      savedShop.shopName,
      ['Document Rejected', 'No Reason Mentioned'],
    ],
    [
      'no pin code, and a status that is a number',
      {pinCode: '', docStatus: 4005},
      '',
      ['No Reason Mentioned'],
    ],
  ])('saved details with %s', async (_, saved, shopName, shown) => {
    await openRenewalStep(REKYC, {[SAVED]: ok({...savedShop, fileRequestId: 'file-1', ...saved})});
    const marks = [
      'Mobile and recharge shop',
      'Uploaded Successfully',
      'Document Rejected',
      'No Reason Mentioned',
    ];
    expect([textIn('Shop name'), marks.filter(isShown)]).toEqual([shopName, shown]);
  });

  test.each<[string, Replies, () => void]>([
    ['a reply without file id', {'/file-upload': ok({})}, () => undefined],
    ['a silent conversion', {}, () => silence(PDF)],
  ])('after %s the photos are shown as rejected, until an upload succeeds', async (_, replies, spoil) => {
    await openRenewalStep(REKYC, replies, RENEWALS.withRejectedPhotos);
    await takePhotos('Inside', 'Outside');
    spoil();
    await press('Upload');
    await pass(120_000);
    expect([popupText(), isShown('Document Rejected')]).toEqual([WRONG, true]);

    forget();
    replies['/file-upload'] = ok({fileRequestId: 'file-2'});
    await press('Ok');
    await pressAndWait('Upload');
    expect(['Uploaded Successfully', 'Document Reject Reason'].map(isShown)).toEqual([true, false]);
  });
});

describe('in a shop update', () => {
  const inOrder = [
    ['Please enter shop name', 'Shop name', 'Name'],
    ['Please enter shop display name', 'Shop display name', 'Display'],
    ['Please select nature of business', 'Nature of business', 'Chemist'],
    ['Please select tenure of shop', 'Tenure of shop', '1 to 5 years'],
    ['Please enter Shop Number', 'Shop no/Name of Premises building', '7'],
    ['Please enter Road/Street/Lane/Post Office', 'Road/Street/Lane/Post Office', 'Street'],
    ['Please enter Landmark', 'Landmark', 'Mark'],
    ['Please enter district', 'District', 'District'],
  ];

  async function fillIn() {
    for (const [error, label, value] of inOrder) {
      await press('Proceed');
      screen.getByText(error);
      await (error.includes('select') ? pressEach(label, value) : type(label, value));
    }
    await takePhotos('Inside');
    await press('Proceed');
    screen.getByText('Please click shop photo');
    await takePhotos('Outside');
    await press('Proceed');
    expect(popupText()).toBe('Please upload office photos');
    await press('Ok');
    await pressAndWait('Upload');
  }

  test('the address is sent with the names of a shop update; "Retry" and "Edit" lose nothing', async () => {
    const sent = await openRenewalStep(UPDATE, {'/file-upload': ok({fileRequestId: 'file-1'})});
    await fillIn();
    answer(GEOCODER, {address: 'Fort, Mumbai', pin: '400001'});
    await pressAndWait('Retry');
    await pressAndWait('Proceed');
    screen.getByText('Ramesh Gupta');
    await press('Edit Shop Details');
    await type('Area/Village/Taluka/Sub-Division', 'Area');
    await pressAndWait('Proceed');

    const address = {
      fileRequestID: 'file-1',
      natureOfBusiness: 'Chemist',
      tenureOfTheShop: '1 to 5 years',
      shopName: 'Name',
      shopDisplayName: 'Display',
      addressLine1: '7',
      addressLine2: 'Street',
      addressLine3: '',
      landMark: 'Mark',
      pinCode: '400001',
      district: 'District',
      city: 'Mumbai',
      state: 'Maharashtra',
      autoPopulatedAddress: 'Fort, Mumbai',
      fileName: expect.stringMatching(/^9000000701_SHOP_PHOTO_\d{13}\.pdf$/),
    };
    expect(sent('/captureAddress').map(({body}) => body)).toEqual([
      address,
      {...address, addressLine3: 'Area'},
    ]);
    expect([shownRoute(), isShown('Area')]).toEqual(['ShopEditSummary', true]);
  });

  test.each<[Reply, string | undefined]>([
    [refuse('Not this shop'), 'Not this shop'],
    [badGateway, undefined],
  ])('a save that fails stays on the form: %j', async (reply, popup) => {
    await openRenewalStep(UPDATE, {'/captureAddress': reply});
    await fillIn();
    await pressAndWait('Proceed');
    expect([shownRoute(), popupText(), store.getState().shopDetailsData.shopName]).toEqual([
      UPDATE,
      popup,
      'Name',
    ]);
  });

  test('"Retry" loads what could not be loaded offline, the lists only once', async () => {
    answer(ONLINE, false);
    const sent = await openRenewalStep(UPDATE);
    expect([popupText(), sent('')]).toEqual(['No internet connection', []]);
    forget();
    await press('Ok');
    await pressAndWait('Retry');
    await pressAndWait('Retry');
    await pressEach('Nature of business', 'Chemist', 'Tenure of shop', '1 to 5 years');
    expect([shownAddress(), sent('/getstatic-contents').length]).toEqual([HERE, 1]);
  });

  test('the message that the session has expired stays when no address is found', async () => {
    silence(GEOCODER);
    await openRenewalStep(UPDATE, {'/getstatic-contents': unauthorized});
    await pass(60_000);
    expect(popupText()).toBe(SESSION_EXPIRED);
  });

  test('if the host finds no address, the agent is told, and no pin code is looked up', async () => {
    silence(GEOCODER);
    const sent = await openRenewalStep(UPDATE);
    await pass(60_000);
    expect([popupText(), shownAddress(), sent('').length]).toEqual([WRONG, '-', 1]);
  });
});
