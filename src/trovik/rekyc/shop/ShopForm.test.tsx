/*
 * Tests the shop form in both flows, through the screen and against a sandbox of the bank and the
 * phone. `openRenewalStep` opens a step with replies that replace the usual ones, and returns
 * `sent`, which lists the requests made to a path. The first group covers the re-KYC, which checks
 * the position, loads lists and saved details, and looks an address up if none is saved. The
 * second covers the shop update, where the form starts empty and has a "Retry". Time is faked, so
 * late replies and timeouts pass at once.
 */
import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {RENEWALS} from '~sandbox/bank/numbers';
import {savedShop} from '~sandbox/bank/rekyc/renewals';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, calls, forget, silence} from '~sandbox/host/answers';
import {textsUnder} from '~sandbox/testing/drawn';
import {openRenewalStep} from '~sandbox/testing/renewals';
import {badGateway, inTurn, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, pressTwice, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const REKYC = 'RetailerRekycShopDetail';
const UPDATE = 'ShopEditAddressDetails';
const SAVED = 'GET /rekyc2/shop-details';
/**
 * This and the next two are calls to the phone. `answer` replaces what one returns, `silence`
 * keeps it from returning, and `forget` lifts both.
 */
const PDF = 'ImageToPdfModule.convertPicturesToPdf';
const ONLINE = 'InternetConnectionModule.isConnected';
const GEOCODER = 'GeoLocation.getAddress';
const WRONG = 'Something went wrong';
const NO_ADDRESS = 'Please enter shop address';
/**
 * The address that the geocoder finds unless a test replaces its answer.
 */
const HERE = '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India';

const textIn = (label: string) => screen.getByLabelText(label).props.value;
/**
 * Gives "-" while the form has no address.
 */
const shownAddress = () => textsUnder('Address')[0];
const isShown = (text: string) => !!screen.queryByText(text);
/** What is shown and was asked for once a step has loaded. */
const outcome = (sent: (path: string) => unknown[]) => ({
  ...inFront(),
  address: shownAddress(),
  requests: sent('').length,
});

/**
 * The second press must do nothing. Where a test compares the exact requests, a repeated run would
 * show up as one too many.
 */
async function pressTwiceAndWait(control: string) {
  await pressTwice(control);
  await rest();
}

/**
 * Uses the side as the picture's address too, so that the order of the pictures can be read from
 * the call that converts them.
 */
async function takePhotos(...sides: string[]) {
  for (const side of sides) {
    answer('device.camera', {uri: side});
    await press(`${side} shop photo`);
  }
}

describe('in a re-KYC', () => {
  test('saved details are sent back with the id of the nature of business and the new photos', async () => {
    // The reply to the upload brings a token of its own. The save that follows must still carry
    // the token from the retailer's login, as the headers below check.
    const renewed = ok({fileRequestId: 'file-new'}, {token: 'renewal-of-the-upload'});
    const sent = await openRenewalStep(REKYC, {'/file-upload': renewed});
    await press('Proceed');
    // One message for each of the two photos.
    expect(screen.getAllByText('Please click shop photo')).toHaveLength(2);
    await takePhotos('Outside');
    await press('Upload');
    expect(inFront()).toEqual({route: REKYC, popup: 'Please upload atleast 2 photo '});
    await press('Ok');
    await takePhotos('Inside');
    await type('Shop no/Name of Premises building', '(14-B), 2/3');
    await pressEach('Nature of business', 'Chemist');
    await pressTwiceAndWait('Upload');
    await pressTwiceAndWait('Proceed');

    // The outside was photographed first, yet the inside comes first in the PDF: the order is that
    // of the sides, not of the taking.
    expect(calls.find(({name}) => name === PDF)?.args[0]).toBe('["Inside","Outside"]');
    const headers = {'x-access-token': `renewal-${RENEWALS.atTheShop}`};
    expect(sent('/file-upload')).toMatchObject([{headers, query: {actorType: 'RET'}}]);
    // Brackets and hyphens are removed from the shop number, while the comma, the blank and the
    // slash stay: "(14-B), 2/3" becomes "14B, 2/3". "Chemist" is sent as its id, "3".
    const body = {...savedShop, shopNumber: '14B, 2/3', natureOfBusiness: '3', fileRequestId: 'file-new'};
    expect(sent('/update/shop-details')).toEqual([
      expect.objectContaining({headers: expect.objectContaining(headers), body}),
    ]);
    expect(shownRoute()).toBe('RetailerRekycSummary');
  });

  test('an agent who is refused passes the check after walking to the shop', async () => {
    const sent = await openRenewalStep('RetailerRekycDashboard', {}, RENEWALS.awayFromTheShop);
    await pressTwiceAndWait('Resume Application');
    expect(inFront()).toEqual({route: REKYC, popup: expect.stringMatching(/^You are not at/)});
    // The check comes before the lists, so a refusal keeps them from being requested.
    expect(sent('/getstatic-contents')).toEqual([]);
    // Closing the message leads back to the dashboard, from where the agent can try again.
    await press('Ok');
    await rest();
    answer('device.position', {latitude: 28.62, longitude: 77.209});
    await press('Resume Application');
    await rest();
    expect(inFront()).toEqual({route: REKYC});
    expect(textIn('Shop name')).toBe(savedShop.shopName);
    // Index 1 is the check after the walk. Its headers come from the `checkDeviation` row: the
    // fixed use case, and the retailer's number through `numberIn`.
    expect(sent('/deviationCheck')[1].headers).toMatchObject({
      usecase: 'RETAILER-REKYC-TROVIK',
      customermobile: RENEWALS.awayFromTheShop,
    });
  });

  test('without a position nothing is requested', async () => {
    const sent = await openRenewalStep('RetailerRekycDashboard');
    answer('device.position', () => Promise.reject({code: 2}));
    await pressTwiceAndWait('Resume Application');
    // The one request is the dashboard's. The position is needed before the check can be sent.
    expect({...inFront(), sent: sent('').length}).toEqual({
      route: REKYC,
      popup: 'Location provider not available',
      sent: 1,
    });
  });

  test('a late pin-code reply keeps what was typed meanwhile, and a long address is cut', async () => {
    // 130 characters, of which the form keeps the first 125.
    answer(GEOCODER, {address: 'a'.repeat(130), pin: '400001'});
    const late = {...ok({city: 'Mumbai', state: 'Maharashtra'}), delay: 5000};
    await openRenewalStep(REKYC, {[SAVED]: refuse('None yet'), '/pincodes/400001': late});
    await press('Ok');
    await type('Shop name', 'Typed');
    // Only now does the reply with the city arrive. It has to fill in the city without resetting
    // the name typed in the meantime.
    await pass(5000);
    const shown = {name: textIn('Shop name'), address: shownAddress(), hasCity: isShown('Mumbai')};
    expect(shown).toEqual({name: 'Typed', address: 'a'.repeat(125), hasCity: true});
  });

  test('a choice that was made before the saved details came is sent with them', async () => {
    const replies: Replies = {[SAVED]: badGateway};
    const sent = await openRenewalStep(REKYC, replies, RENEWALS.atDeclarations);
    await pressEach('Ok', 'Nature of business', 'Chemist');
    // The replies are looked up at each request, so deleting this one brings back the usual saved
    // details.
    delete replies[SAVED];
    // The first "Proceed" only loads the missing details, the second one saves. The nature of
    // business chosen in between the failed and the repeated loading wins over the saved one.
    await pressTwiceAndWait('Proceed');
    await pressTwiceAndWait('Proceed');
    expect(sent('/update/shop-details')).toMatchObject([{body: {...savedShop, natureOfBusiness: '3'}}]);
  });

  test('"Proceed" waits for what is still loading, and requests nothing twice', async () => {
    const late = {...ok({city: 'New Delhi', state: 'Delhi'}), delay: 5000};
    const sent = await openRenewalStep(REKYC, {[SAVED]: refuse('None yet'), '/pincodes/110001': late});
    // Counted while the PIN code is still being looked up. The same number at the end shows that
    // "Proceed" waited for that request instead of sending another.
    const requests = sent('').length;
    await pressEach('Ok', 'Proceed');
    expect(inFront()).toEqual({route: REKYC, isLoading: true});
    await pass(5000);
    expect(outcome(sent)).toEqual({route: REKYC, address: HERE, requests});
  });

  // `requests` tells how far the loading got: the check is the first, then come the lists, the
  // saved details and the PIN code. A failed check or missing lists end it. Saved details that are
  // refused or get no answer don't, and the address is looked up instead, unless the session has
  // expired.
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
    // `toEqual` ignores a `popup` that is `undefined`, but a popup or loader that is still shown
    // adds a key and fails the test.
    expect(outcome(sent)).toEqual({route: REKYC, popup, address, requests});
  });

  // `found` is what the geocoder returns at first, and `first` holds the replies to the PIN code
  // that come before the successful one.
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
    if (inFront().popup) await press('Ok');
    // From here on the geocoder finds the usual address, so a new lookup can succeed.
    forget(GEOCODER);
    await press('Proceed');
    // The message appears at once, even though a lookup has been started. When the address
    // arrives, the message has to go. With an empty district that field is reported first, and no
    // lookup starts.
    screen.getByText(district ? NO_ADDRESS : 'Please enter district');
    await rest();
    expect(inFront()).toEqual({route: REKYC});
    expect(shownAddress()).toBe(district ? HERE : '-');
    expect(isShown(NO_ADDRESS)).toBe(false);
  });

  // The id "99" is in no list and is shown as "Mobile and recharge shop". Without a PIN code the
  // saved fields aren't taken over, so the shop name stays empty. The status is compared as a
  // string: "4005" marks the photos as rejected, the number 4005 doesn't.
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
    // Compares the marks that are missing as well. The filter keeps the order of `marks`, so the
    // lists in the table have to follow it.
    expect([textIn('Shop name'), marks.filter(isShown)]).toEqual([shopName, shown]);
  });

  test.each<[string, Replies, () => void]>([
    ['a reply without file id', {'/file-upload': ok({})}, () => undefined],
    ['a silent conversion', {}, () => silence(PDF)],
  ])('after %s the photos are shown as rejected, until an upload succeeds', async (_, replies, spoil) => {
    await openRenewalStep(REKYC, replies, RENEWALS.withRejectedPhotos);
    await takePhotos('Inside', 'Outside');
    // Runs after the photos are taken, so that only the upload is affected.
    spoil();
    await press('Upload');
    // Long enough for the form to give up on a conversion that never returns.
    await pass(120_000);
    expect(inFront()).toEqual({route: REKYC, popup: WRONG});
    expect(isShown('Document Rejected')).toBe(true);

    forget();
    replies['/file-upload'] = ok({fileRequestId: 'file-2'});
    await press('Ok');
    // No photo is taken again: a failed upload has to keep the pictures for the next try.
    await pressTwiceAndWait('Upload');
    expect(['Uploaded Successfully', 'Document Reject Reason'].map(isShown)).toEqual([true, false]);
  });
});

describe('in a shop update', () => {
  // The order in which the form checks its fields. Each "Proceed" reports the first one still
  // empty, so moving a check in the form means moving its row here.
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

  // Fills the form in one field at a time, and expects the message for each before giving its
  // value. The address isn't typed, since it comes from the position.
  async function fillIn() {
    for (const [error, label, value] of inOrder) {
      await press('Proceed');
      screen.getByText(error);
      // The wording of the message tells the kind of field: "select" stands for a list to choose
      // from, anything else for a text to type.
      await (error.includes('select') ? pressEach(label, value) : type(label, value));
    }
    await takePhotos('Inside');
    await press('Proceed');
    screen.getByText('Please click shop photo');
    await takePhotos('Outside');
    // Both photos are taken by now but not uploaded, which is reported in a popup and not at the
    // field.
    await press('Proceed');
    expect(inFront()).toEqual({route: UPDATE, popup: 'Please upload office photos'});
    await press('Ok');
    await pressTwiceAndWait('Upload');
  }

  test('the address is sent with the names of a shop update; "Retry" and "Edit" lose nothing', async () => {
    const sent = await openRenewalStep(UPDATE, {'/file-upload': ok({fileRequestId: 'file-1'})});
    await fillIn();
    // The next "Retry" finds another place. It must replace the address, PIN code, city and state,
    // but nothing that was typed or uploaded.
    answer(GEOCODER, {address: 'Fort, Mumbai', pin: '400001'});
    await pressTwiceAndWait('Retry');
    await pressTwiceAndWait('Proceed');
    screen.getByText('Ramesh Gupta');
    await press('Edit Shop Details');
    await type('Area/Village/Taluka/Sub-Division', 'Area');
    await pressTwiceAndWait('Proceed');

    // Unlike a re-KYC, a shop update sends the nature of business as its text, "Chemist" and not
    // "3", and spells the key of the file `fileRequestID`.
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
      fileName: expect.stringMatching(`^${RENEWALS.atTheShop}_SHOP_PHOTO_\\d{13}\\.pdf$`),
    };
    // One save from each visit to the form. The second differs only in the area, so editing has
    // kept the other entries and the uploaded file.
    expect(sent('/captureAddress').map(({body}) => body)).toEqual([
      address,
      {...address, addressLine3: 'Area'},
    ]);
    expect([shownRoute(), isShown('Area')]).toEqual(['ShopEditSummary', true]);
  });

  test.each<[string, Reply, popup: string | undefined]>([
    ['is refused', refuse('Not this shop'), 'Not this shop'],
    ['gets no answer', badGateway, undefined],
  ])('a save that %s stays on the form', async (_, reply, popup) => {
    await openRenewalStep(UPDATE, {'/captureAddress': reply});
    await fillIn();
    await pressTwiceAndWait('Proceed');
    // The entries are in the store although the save failed, so they aren't lost with it.
    const {shopName} = store.getState().shopDetailsData;
    expect({...inFront(), shopName}).toEqual({route: UPDATE, popup, shopName: 'Name'});
  });

  test('"Retry" loads what could not be loaded offline, the lists only once', async () => {
    answer(ONLINE, false);
    const sent = await openRenewalStep(UPDATE);
    expect(inFront()).toEqual({route: UPDATE, popup: 'No internet connection'});
    expect(sent('')).toEqual([]);
    forget();
    await press('Ok');
    await pressTwiceAndWait('Retry');
    await pressTwiceAndWait('Retry');
    await pressEach('Nature of business', 'Chemist', 'Tenure of shop', '1 to 5 years');
    // After two rounds of "Retry" the lists were requested once: lists that have been loaded are
    // kept, while the address is looked up again.
    expect([shownAddress(), sent('/getstatic-contents').length]).toEqual([HERE, 1]);
  });

  test('the message that the session has expired stays when no address is found', async () => {
    silence(GEOCODER);
    await openRenewalStep(UPDATE, {'/getstatic-contents': unauthorized});
    // Long enough for the search for an address to fail. Its own message must not replace the one
    // about the session.
    await pass(60_000);
    expect(inFront()).toEqual({route: UPDATE, popup: SESSION_EXPIRED});
  });

  test('if the host finds no address, the agent is told, and no pin code is looked up', async () => {
    silence(GEOCODER);
    const sent = await openRenewalStep(UPDATE);
    await pass(60_000);
    // The one request is for the lists. Without a PIN code from the geocoder there is nothing to
    // look up.
    expect(outcome(sent)).toEqual({route: UPDATE, popup: WRONG, address: '-', requests: 1});
  });
});
