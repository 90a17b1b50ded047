/*
 * Checks the document step through its cards: what a draft must hold before it is sent, what each
 * stored status allows, and which drafts survive an upload or a deletion. A test opens the step
 * with chosen replies, fills in the last card with enter, sends the first one with uploadFirst,
 * and compares the cards, photos, requests and popup. Many cases depend on the order of reads, so
 * the list often gives one reply on opening and another afterwards. Whether the user may continue
 * is tested last, as that leaves the step.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {reviewedDocuments, storedDocument} from '~sandbox/bank/distributorDocuments';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer, silence} from '~sandbox/host/answers';
import {isAnnounced, textsUnder} from '~sandbox/testing/drawn';
import {toasts} from '~sandbox/testing/hostCalls';
import {openDistributorStep, pressTwiceAndWait} from '~sandbox/testing/openDistributorStep';
import {badGateway, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, settle, tap, type} from '~sandbox/testing/user';

// With fake timers, a wait of many seconds costs the test no real time.
jest.useFakeTimers();

const ROUTE = 'DocumentUpload';
/** A distributor with an approved bill, a pending GST certificate and a rejected licence. */
const REVIEWED = DISTRIBUTORS.withRejectedDocuments;
const LIST = '/doc-store/appId/{appId}';
const REGISTER = '/doc-store';
const VALIDATE = '/docs/validate/{appId}';

const listed = (documents: object[]) => ok({size: documents.length, documents});

/** Returns the first reply when the step opens, and the second one from then on. */
const inTurn = (first: Reply, then: Reply): Replies[string] => jest.fn(() => then).mockReturnValueOnce(first);

/** The type and number on each card. */
function cards() {
  // Matches types and numbers by position, which works because every open card shows both. A card
  // without a type reads "Select"; a stored document without a number reads "-", and an empty
  // input adds nothing after the slash.
  const numbers = textsUnder('Document Number');
  return textsUnder('Document Name').map((type, index) => `${type}/${numbers[index]}`);
}

/**
 * Counts over all cards, and gives 0 where a get query would throw.
 */
const photoCount = () => screen.queryAllByLabelText(/^Photo \d/).length;

/** Takes a photo on the last card. */
async function takePhoto(uri?: string) {
  // Without a path the camera answers null, and the card must stay as it was.
  answer('device.camera', uri ? {uri} : null);
  await press('Click document photo');
}

/** Fills in the last card. */
async function enter(docType: string | undefined, docNumber: string, photo?: string) {
  if (docType) await pressEach('Document Name', docType);
  // Stored cards that can't be edited have no input with this label, so the last match is the last
  // card that can still be filled in.
  fireEvent.changeText(screen.getAllByLabelText('Document Number').at(-1), docNumber);
  if (photo) await takePhoto(photo);
}

async function uploadFirst() {
  await press('Upload', 0);
  // Long enough for the wait for a PDF to run out, which the cases with a silent converter need in
  // order to see their popup.
  await pass(11_000);
}

/**
 * Leaves the step if it succeeds, so it has to come after everything else a test wants to read
 * from the cards.
 */
async function isLetOn() {
  await pressTwiceAndWait('Proceed');
  return shownRoute() === 'Summary';
}

test('a new card is checked, takes ten photos at most, and is registered whole', async () => {
  const sent = await openDistributorStep(ROUTE, {replies: {'/api/v1/files': ok({fileRequestId: 'f1'})}});
  // Each press on Upload meets the next missing part: first the type, then the number, then the
  // photos. The shot without a picture in between must not count as a proof.
  await press('Upload');
  screen.getByText('Please select document name');
  await pressEach('Document Name', 'Trade licence', 'Upload');
  screen.getByText('Please enter document number');
  await type('Document Number', 'TL-1');
  await takePhoto();
  await press('Upload');
  screen.getByText('Please add proofs');
  // Eleven shots for ten places: k is turned away with the first toast. Removing the second photo
  // then takes out b, which leaves the nine paths a and c to j in the request below.
  for (const path of 'abcdefghijk') await takePhoto(path);
  // Pressing Proceed while the card has not been uploaded gives the second toast and sends nothing
  // on.
  await pressEach('Remove photo 2', 'Proceed');
  expect(toasts()).toEqual(['Limit exceeded.', 'Please upload document']);
  await pressTwiceAndWait('Upload');

  // The body is compared whole, so it also pins the empty fields of a card that was never stored.
  // The id of the uploaded file appears twice, as fileRequestId and as tempDocId.
  expect(sent(REGISTER).map(({body}) => body)).toEqual([
    {
      appId: `DST${DISTRIBUTORS.new}`,
      docType: 'TRADE_LICENCE',
      docNumber: 'TL-1',
      imagesList: [...'acdefghij'],
      fileRequestId: 'f1',
      tempDocId: 'f1',
      fileName: expect.stringMatching(`^${DISTRIBUTORS.new}_TRADE_LICENCE_\\d{13}$`),
      docId: '',
      collapsed: false,
      createdAt: '',
      reason: '',
      docAuxiliaryInfo: {FILE_DETAILS: {fileRequestId: '', fileURL: ''}},
    },
  ]);
  // The card now comes from the store's list: the draft's photos are gone and its number is shown
  // as text.
  expect([cards(), photoCount()]).toEqual([['TRADE_LICENCE/TL-1'], 0]);
  expect(isAnnounced(screen.getByText(/^Uploaded Successfully/))).toBe(true);
  await pressTwiceAndWait('Proceed');
  // Uploaded documents alone are not enough here: the bank's validation still asks for a utility
  // bill, and the step stays where it is.
  expect(inFront()).toEqual({
    route: ROUTE,
    popup: 'Please upload a utility bill as proof of the office address.',
  });
  await tap('Ok');
  await press('Add More Document');
  // The empty number is intended, as a utility bill is accepted without one.
  await enter('Utility bill', '', 'x');
  await pressTwiceAndWait('Upload');
  expect(await isLetOn()).toBe(true);
});

test.each([
  ['created', '5001', {editable: false, deletable: true, offered: false, letsOn: true}],
  ['deleted', '5002', {editable: false, deletable: true, offered: true, letsOn: true}],
  ['pending', '5003', {editable: false, deletable: false, offered: false, letsOn: true}],
  ['approved', '5004', {editable: false, deletable: false, offered: false, letsOn: true}],
  ['rejected', '5005', {editable: true, deletable: true, offered: true, letsOn: false}],
])('what can be done with a document that is %s', async (_, docStatus, allowed) => {
  // Validation is set to accept, so letsOn depends only on the status of the one document.
  await openDistributorStep(ROUTE, {
    replies: {[LIST]: listed([storedDocument('UTILITY_BILL', {docStatus})]), [VALIDATE]: ok()},
  });
  const editable = !!screen.queryByLabelText('Document Number');
  const deletable = !screen.getByLabelText('Delete Document1').props.accessibilityState.disabled;
  expect(!!screen.queryByText('Uploaded Successfully | 05-03-2026 02:07 pm')).toBe(!editable);
  expect(!!screen.queryByText('Approved')).toBe(docStatus === '5004');
  // A second, blank card is needed to see which types are on offer. The stored card shows the code
  // UTILITY_BILL, so the text "Utility bill" can only come from the open list.
  await pressEach('Add More Document', 'Document Name');
  const offered = !!screen.queryByText('Utility bill');
  // Removes the blank card again, so that Proceed judges the stored document alone.
  await pressEach('Close', 'Delete Document2');
  expect({editable, deletable, offered, letsOn: await isLetOn()}).toEqual(allowed);
});

/**
 * The four cards as the test enters them. The third has a number but no type, and the fourth is
 * blank.
 */
const untouched = ['TRADE_LICENCE/1', 'TRADE_LICENCE/2', 'Select/3', 'Select/'];

// Each row gives the popup, the cards and the number of photos left. After a success the second
// draft loses its type, because the store now holds one, but keeps its number and photo. A list
// that is read anew also drops the blank card, which is why a refused registration leaves three;
// where the list can't be read, all four stay. A registered card shows no photos, even when the
// list fails.
test.each<[string, Replies, string | undefined, string[], number]>([
  ['success', {}, undefined, ['TRADE_LICENCE/1', 'Select/2', 'Select/3'], 1],
  ['a refused registration', {[REGISTER]: refuse('Not filed.')}, 'Not filed.', untouched.slice(0, 3), 2],
  ['a lost registration', {[REGISTER]: badGateway}, 'Something went wrong', untouched, 2],
  ['an expired session', {[REGISTER]: unauthorized}, SESSION_EXPIRED, untouched, 2],
  [
    'a refusal, then an expired session',
    {[REGISTER]: refuse('Not filed.'), [LIST]: inTurn(listed([]), unauthorized)},
    SESSION_EXPIRED,
    untouched,
    2,
  ],
  ['no PDF in time', {}, 'Something went wrong', untouched, 2],
  ['no file id', {'/api/v1/files': ok({})}, 'Something went wrong', untouched, 2],
  ['a refused list', {[LIST]: inTurn(listed([]), refuse('Busy.'))}, undefined, untouched, 1],
  ['a lost list', {[LIST]: inTurn(listed([]), badGateway)}, 'Something went wrong', untouched, 1],
])('the drafts that are left after an upload with %s', async (what, replies, told, left, photos) => {
  await openDistributorStep(ROUTE, {replies});
  // Comes after opening, so that only the conversion started by the upload goes unanswered.
  if (what === 'no PDF in time') silence('ImageToPdfModule.convertPicturesToPdf');
  await enter('Trade licence', '1', 'a');
  await press('Add More Document');
  await enter('Trade licence', '2', 'b');
  await press('Add More Document');
  await enter(undefined, '3');
  await press('Add More Document');
  // Sends the first draft only; the other three are there to show what happens to cards beside it.
  await uploadFirst();
  expect([cards(), photoCount()]).toEqual([left, photos]);
  expect(inFront()).toEqual({route: ROUTE, popup: told});
  if (told) await tap('Ok');
});

/**
 * Has the same file id as the upload in the test below, and this is how the step can tell its own
 * document from another of the same type.
 */
const arrived = storedDocument('TRADE_LICENCE', {
  docNumber: '1',
  docAuxiliaryInfo: {FILE_DETAILS: {fileRequestId: 'f1'}},
});

// The number counts registrations. A document with the same file id ends the matter at 1, while
// another of its type takes the type and leaves the draft as "Select/1". Only a list that clearly
// lacks the document leads to a second registration; a refused list proves nothing, so nothing is
// sent again.
test.each<[string, Reply, string[], number, string | undefined]>([
  ['has it', listed([arrived]), ['TRADE_LICENCE/1'], 1, undefined],
  [
    'has one of its type',
    listed([storedDocument('TRADE_LICENCE', {docNumber: '2'})]),
    ['TRADE_LICENCE/2', 'Select/1'],
    1,
    undefined,
  ],
  ['lacks it', listed([]), ['TRADE_LICENCE/1'], 2, 'Something went wrong'],
  ['tells nothing', refuse('Busy.'), ['TRADE_LICENCE/1'], 1, 'Busy.'],
])(
  'after a registration without an answer the next upload asks the store, which %s',
  async (_, reply, left, registrations, told) => {
    const sent = await openDistributorStep(ROUTE, {
      replies: {
        '/api/v1/files': ok({fileRequestId: 'f1'}),
        [REGISTER]: badGateway,
        [LIST]: inTurn(listed([]), reply),
      },
    });
    await enter('Trade licence', '1', 'a');
    // The registration gets no usable answer, so the step can't know whether the document has
    // arrived. The second upload therefore has to read the list before it sends anything.
    await uploadFirst();
    expect(inFront()).toEqual({route: ROUTE, popup: 'Something went wrong'});
    await tap('Ok');
    await uploadFirst();
    expect([cards(), sent(REGISTER).length]).toEqual([left, registrations]);
    expect(inFront()).toEqual({route: ROUTE, popup: told});
    if (told) await tap('Ok');
  },
);

test('a registered card that the store does not list yet counts, and can not be sent again or deleted', async () => {
  // The registration is accepted but the list that follows is refused, so the card has nothing
  // from the store and relies on its own registered mark.
  await openDistributorStep(ROUTE, {
    replies: {[LIST]: inTurn(listed([]), refuse('Busy.')), [VALIDATE]: ok()},
  });
  await enter('Trade licence', '1', 'a');
  await uploadFirst();
  // Neither a button to send it nor an input to change it is left.
  expect([screen.queryByText('Upload'), screen.queryByLabelText('Document Number')]).toEqual([null, null]);
  await press('Add More Document');
  // The second card is there so that the lock can't be put down to the first being the only card.
  expect(screen.getByLabelText('Delete Document1')).toBeDisabled();
  await press('Delete Document2');
  expect(await isLetOn()).toBe(true);
});

test.each<[string, Replies, boolean]>([
  ['accepted, though the list still calls it rejected', {}, true],
  ['refused', {[REGISTER]: refuse('Not filed.')}, false],
  ['not answered', {[REGISTER]: badGateway}, false],
])('a rejected document is sent again, and is %s', async (_, replies, counts) => {
  // The list keeps reporting the licence as rejected after every read, so the accepted case passes
  // only if the new registration outweighs the stored status.
  const sent = await openDistributorStep(ROUTE, {
    distributor: REVIEWED,
    replies: {[LIST]: listed(reviewedDocuments), ...replies},
  });
  screen.getByText(/^The licence has expired/);
  // No type is given, because a stored document keeps the one it has.
  await enter(undefined, 'TL-2', 'a');
  await uploadFirst();
  if (!counts) await press('Ok');
  // The stored id and the old status go along, which makes this a new version of the same document
  // and not a second one.
  expect(sent(REGISTER)).toMatchObject([
    {body: {docId: 'document-TRADE_LICENCE', docStatus: '5005', docNumber: 'TL-2'}},
  ]);
  // Index 2 is the licence, after the bill and the GST certificate. The properties are evaluated
  // in order, so the cards and photos are read before isLetOn can leave the step.
  expect({card: cards()[2], photos: photoCount(), letsOn: await isLetOn()}).toEqual({
    card: 'TRADE_LICENCE/TL-2',
    photos: counts ? 0 : 1,
    letsOn: counts,
  });
});

/**
 * Builds a new object at each call, because one of the tests deletes a key from it.
 */
const withoutTypes = (): Replies => ({
  '/get/static': badGateway,
  [LIST]: listed([storedDocument('UTILITY_BILL')]),
  [VALIDATE]: ok(),
});

test('a step that has its documents continues without the document types', async () => {
  await openDistributorStep(ROUTE, {replies: withoutTypes()});
  expect(await isLetOn()).toBe(true);
});

test('if a card has no type, "Proceed" asks for the types again', async () => {
  const replies = withoutTypes();
  await openDistributorStep(ROUTE, {replies});
  await press('Add More Document');
  // The blank card needs a type, so the missing types are requested again. They fail once more and
  // this time the user is told; after the key is deleted, the next press brings them.
  await pressTwiceAndWait('Proceed');
  expect(inFront()).toEqual({route: ROUTE, popup: 'Something went wrong'});
  await tap('Ok');
  delete replies['/get/static'];
  await pressTwiceAndWait('Proceed');
  await pressEach('Document Name', 'Trade licence');
  expect(cards()).toEqual(['UTILITY_BILL/-', 'TRADE_LICENCE/']);
});

test('a deletion reads both lists again, and keeps the draft beside it', async () => {
  const sent = await openDistributorStep(ROUTE, {distributor: REVIEWED});
  await press('Add More Document');
  await enter("Chartered accountant's letter", '', 'a');
  await pressTwiceAndWait('Delete Document3');
  // Two presses send one deletion. The types are read a second time because the deleted document's
  // type may be offered again.
  expect([sent('/delete/docId/document-TRADE_LICENCE').length, sent('/get/static').length]).toEqual([1, 2]);
  // The licence is gone and the draft has moved up to its place, with its type and photo intact.
  expect([cards().slice(2), photoCount()]).toEqual([['CA_LETTER/'], 1]);
});

// The last column lists the toasts after a press on Proceed. A refused or lost deletion leaves the
// card in place, so there are none. An accepted one removes the card even though neither list can
// be read afterwards, and Proceed then finds no document.
test.each<[string, Replies, string | undefined, string[]]>([
  ['refused', {'/delete/docId/{id}': refuse('In use.')}, 'In use.', []],
  ['lost', {'/delete/docId/{id}': badGateway}, undefined, []],
  [
    'accepted, but the lists fail',
    {'/get/static': badGateway, [LIST]: inTurn(listed([storedDocument('CA_LETTER')]), badGateway)},
    'Something went wrong',
    ['Please upload atleast 1 document'],
  ],
])('deleting the only document is %s', async (_, replies, told, toasted) => {
  // The case's replies come last, so the third one replaces the list with one that works on
  // opening and fails from then on.
  await openDistributorStep(ROUTE, {replies: {[LIST]: listed([storedDocument('CA_LETTER')]), ...replies}});
  await pressTwiceAndWait('Delete Document1');
  expect(inFront()).toEqual({route: ROUTE, popup: told});
  if (told) await tap('Ok');
  await press('Proceed');
  await settle();
  expect(toasts()).toEqual(toasted);
});
