import {screen} from '@testing-library/react-native';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {openDistributorStep, pressTwiceAndWait} from '~sandbox/testing/openDistributorStep';
import {badGateway} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {press, pressEach, settle, tap, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const distributor = DISTRIBUTORS.withRejectedDocuments;
const READ = '/get/summary';
const REVIEW = '/review/appId/{appId}';

// The first case brings no reply of its own and gets the sandbox's application.
test.each<[string, Reply | undefined, string[]]>([
  [
    'a whole application',
    undefined,
    [
      '21/03/1984',
      'Female',
      'Verified',
      'ABCPE1234F',
      '09/11/1980',
      '50100234567891',
      '10000',
      'TRADE_LICENCE.pdf',
    ],
  ],
  [
    'one with gaps',
    ok({
      profileData: {gender: 'male', emailVerify: null},
      nominee: null,
      documentData: {documents: [null, {docType: 'PAN'}, {docAuxiliaryInfo: {FILE_DETAILS: {fileURL: 77}}}]},
    }),
    ['Male', '-', 'Not Verified', 'Document Name- PAN', 'No Doc Available', '77'],
  ],
  [
    'birth dates that are written otherwise',
    ok({profileData: {dateOfBirth: '21-MAR-84'}, nominee: {dob: '1980-11-09'}}),
    ['21/03/1984', '09/11/1980'],
  ],
  ['a lost reply', badGateway, ['Document Number- No Data', 'No Doc Available']],
])('what the cards show of %s', async (_, reply, shown) => {
  await openDistributorStep('Summary', {distributor, replies: reply && {[READ]: reply}});
  // `getByText` throws on no match and on several, so each text must be on the screen exactly
  // once.
  for (const text of shown) screen.getByText(text);
  expect(inFront()).toEqual({route: 'Summary'});
});

test('a locked step is not opened; an edited one leads back, and sections that the new reply lacks stay', async () => {
  const read = jest.fn(() => ok({settlementAccountData: {accountName: 'New name'}, nominee: null}));
  // Only the first read gets this reply. Later ones fall back to the function above, whose null
  // nominee must not wipe out Rohit.
  read.mockReturnValueOnce(ok({nominee: {nomineeName: 'Rohit'}}));
  await openDistributorStep('Summary', {
    distributor,
    state: {distAppStates: {nominee: 'COMPLETED_LOCKED', settlement: 'COMPLETED'}},
    replies: {[READ]: read},
  });
  await press('Edit Nominee Details');
  expect(inFront()).toEqual({route: 'Summary', popup: 'This step cannot be edited now'});
  await tap('Ok');
  await press('Edit Settlement account details');
  await settle();
  // Must equal the number that the bank has on record, or the settlement step would not save.
  await type('Re-enter account number', '50100234567891');
  await pressTwiceAndWait('Proceed');
  await settle();
  expect(shownRoute()).toBe('Summary');
  for (const text of ['New name', 'Rohit']) screen.getByText(text);
});

test('only a summary whose latest reply has come can be confirmed', async () => {
  const replies: Replies = {};
  const sent = await openDistributorStep('Summary', {distributor, replies});
  await press('Edit Settlement account details');
  await settle();
  await type('Re-enter account number', '50100234567891');
  // The save that follows still succeeds; only the summary's new read is lost.
  replies[READ] = badGateway;
  await pressTwiceAndWait('Proceed');
  expect(shownRoute()).toBe('Summary');
  await pressTwiceAndWait('Proceed');
  expect(inFront()).toEqual({route: 'Summary', popup: 'Something went wrong'});
  await tap('Ok');
  replies[READ] = ok({settlementAccountData: {accountName: 'New name'}});
  await pressTwiceAndWait('Proceed');
  screen.getByText('New name');
  // The four reads are the opening, the return from the edit, the Proceed that failed and the one
  // that succeeded. The last only shows the new data: another press is needed to get the question.
  expect([screen.queryByText('I have reviewed'), sent(READ).length]).toEqual([null, 4]);
  await press('Proceed');
  await pressTwiceAndWait('I have reviewed');
  expect(shownRoute()).toBe('FatcaDeclaration');
});

// A refusal shows the bank's words, while a reply with status 500 shows no popup, though it
// carries a text.
test.each<[string, string, Reply, string?]>([
  ['accepted', 'FatcaDeclaration', ok()],
  ['refused', 'Summary', refuse('Incomplete.'), 'Incomplete.'],
  ['answered by a broken service', 'Summary', {...refuse('Broken.'), status: 500}],
])('a review that is %s leads to %s', async (...[, route, reply, told]) => {
  const sent = await openDistributorStep('Summary', {distributor, replies: {[REVIEW]: reply}});
  // Closing the question must send nothing: a single review is counted below.
  await pressEach('Proceed', 'Close', 'Proceed');
  await pressTwiceAndWait('I have reviewed');
  expect(screen.queryByText('Take me back')).toBeNull();
  expect(sent(`/review/appId/DST${distributor}`)).toHaveLength(1);
  expect(inFront()).toEqual({route, popup: told});
  if (told) await tap('Ok');
});

test('a re-KYC has no deposit, and is taken back to its own dashboard', async () => {
  await openDistributorStep('Summary', {distributor: DISTRIBUTORS.inRekycAfterOffice});
  expect(screen.queryByText('Security deposit details')).toBeNull();
  await pressEach('Proceed', 'Take me back');
  await settle();
  expect(shownRoute()).toBe('distributorRekyc');
  // Looks among hidden elements too, so a question left open beneath the dashboard would be found.
  expect(screen.queryByText('I have reviewed', {includeHiddenElements: true})).toBeNull();
});
