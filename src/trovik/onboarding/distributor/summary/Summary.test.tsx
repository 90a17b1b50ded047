import {screen} from '@testing-library/react-native';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {expectPopup, openDistributorStep, pressAndWait} from '~sandbox/testing/openDistributorStep';
import {badGateway} from '~sandbox/testing/replies';
import {shownRoute} from '~sandbox/testing/shown';
import {press, pressEach, settle, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const distributor = DISTRIBUTORS.withRejectedDocuments;
const READ = '/get/summary';
const REVIEW = '/review/appId/{appId}';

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
  for (const text of shown) screen.getByText(text);
  await expectPopup(undefined);
});

test('a locked step is not opened; an edited one leads back, and sections that the new reply lacks stay', async () => {
  const read = jest.fn(() => ok({settlementAccountData: {accountName: 'New name'}, nominee: null}));
  read.mockReturnValueOnce(ok({nominee: {nomineeName: 'Rohit'}}));
  await openDistributorStep('Summary', {
    distributor,
    state: {distAppStates: {nominee: 'COMPLETED_LOCKED', settlement: 'COMPLETED'}},
    replies: {[READ]: read},
  });
  await press('Edit Nominee Details');
  await expectPopup('This step cannot be edited now');
  await press('Edit Settlement account details');
  await settle();
  await type('Re-enter account number', '50100234567891');
  await pressAndWait('Proceed');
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
  replies[READ] = badGateway;
  await pressAndWait('Proceed');
  expect(shownRoute()).toBe('Summary');
  await pressAndWait('Proceed');
  await expectPopup('Something went wrong');
  replies[READ] = ok({settlementAccountData: {accountName: 'New name'}});
  await pressAndWait('Proceed');
  screen.getByText('New name');
  expect([screen.queryByText('I have reviewed'), sent(READ).length]).toEqual([null, 4]);
  await press('Proceed');
  await pressAndWait('I have reviewed');
  expect(shownRoute()).toBe('FatcaDeclaration');
});

test.each<[Reply, string, string | undefined]>([
  [ok(), 'FatcaDeclaration', undefined],
  [refuse('Incomplete.'), 'Summary', 'Incomplete.'],
  [{...refuse('Broken.'), status: 500}, 'Summary', undefined],
])('a review that is answered %j leads to %s', async (reply, route, told) => {
  const sent = await openDistributorStep('Summary', {distributor, replies: {[REVIEW]: reply}});
  await pressEach('Proceed', 'Close', 'Proceed');
  await pressAndWait('I have reviewed');
  expect([shownRoute(), screen.queryByText('Take me back')]).toEqual([route, null]);
  expect(sent('/review/appId/DST9000000214')).toHaveLength(1);
  await expectPopup(told);
});

test('a re-KYC has no deposit, and is taken back to its own dashboard', async () => {
  await openDistributorStep('Summary', {distributor: DISTRIBUTORS.inRekycAfterOffice});
  expect(screen.queryByText('Security deposit details')).toBeNull();
  await pressEach('Proceed', 'Take me back');
  await settle();
  expect(shownRoute()).toBe('distributorRekyc');
  expect(screen.queryByText('I have reviewed', {includeHiddenElements: true})).toBeNull();
});
