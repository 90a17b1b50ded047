/*
 * Checks the security deposit step from the outside: each test opens it with openDistributorStep,
 * drives it by its labels, and then looks at the requests that were sent, the popup and the route
 * in front. The first tests cover what each security type asks for and what goes into the PDF, the
 * registration and the save. The later ones cover failures on that path, the route that follows a
 * save, and a deposit or lists that arrive late or not at all. Replies are set by path, and a test
 * may change them while the step is open.
 */
import {screen} from '@testing-library/react-native';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {answer, silence} from '~sandbox/host/answers';
import {callsOf} from '~sandbox/testing/hostCalls';
import {openDistributorStep, pressTwiceAndWait} from '~sandbox/testing/openDistributorStep';
import {badGateway, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {press, pressEach, tap, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'SecurityDeposit';
const REJECTED = DISTRIBUTORS.withRejectedDocuments;
const REGISTER = '/doc-store';
const SAVE = '/save/security-deposit';
const PDF = 'ImageToPdfModule.convertPicturesToPdf';

/**
 * Sets the camera's answer before each press. An undefined path makes the camera answer null, as
 * when it is closed without a picture, so a test can mix empty shots with real ones.
 */
async function takePhotos(...paths: (string | undefined)[]) {
  for (const uri of paths) {
    answer('device.camera', uri ? {uri} : null);
    await press('Click document photo');
  }
}

/**
 * How to satisfy each complaint, keyed by the exact text shown. The first test looks its next
 * action up here, so a changed message has to be changed in this table too.
 */
const entries: Record<string, () => Promise<void>> = {
  'Please enter security amount': () => type('Security amount', '500'),
  'Please select reason': () => pressEach('Reason', 'Others'),
  'Please enter sender name': () => type('Sender name', 'Meena'),
  'Please enter RRN/UTR': () => type('RRN/UTR', 'UTR1'),
  'Please select mode of payment': () => pressEach(/^Mode of/, 'UPI'),
  'Please add security images': () => takePhotos('a'),
};

/**
 * The save sends these five fields whatever the type is. Each case lays its own fields over them,
 * so a field that should have stayed empty makes the comparison fail.
 */
const blank = {amount: '', waiverReason: '', senderName: '', txnId: '', paymentMode: ''};

test.each<[string, string[], object]>([
  ['Mobility', [], {}],
  [
    'Non-Mobility',
    ['Please enter sender name', 'Please enter RRN/UTR', 'Please select mode of payment'],
    {amount: '10000', senderName: 'Meena', txnId: 'UTR1', paymentMode: 'UPI'},
  ],
  [
    'Waiver',
    ['Please enter security amount', 'Please select reason'],
    {amount: '500', waiverReason: 'Others'},
  ],
  ['Bank guarantee', ['Please enter security amount'], {amount: '500'}],
])('what the type "%s" asks for, and saves', async (securityType, asked, fields) => {
  const sent = await openDistributorStep(ROUTE);
  await press('Proceed');
  screen.getByText('Please select security type');
  // This amount is typed before the type is chosen, and choosing must discard it. Mobility then
  // saves '' and not '1', Non-Mobility gets '10000', and the other two types ask for an amount
  // again.
  await type('Security amount', '1');
  await pressEach('Security type', securityType);
  // The messages must come in the order of the checks, with the photos last: every round presses,
  // expects one message and then fills in just that field.
  for (const message of [...asked, 'Please add security images']) {
    await press('Proceed');
    screen.getByText(message);
    await entries[message]();
  }
  // Two presses must lead to one save, because the list of bodies is compared whole.
  await pressTwiceAndWait('Proceed');
  expect(sent(SAVE).map(({body}) => body)).toEqual([
    {appId: `DST${DISTRIBUTORS.new}`, securityType, ...blank, ...fields},
  ]);
  expect(shownRoute()).toBe('DocumentUpload');
});

test('up to three photos go as one PDF, and fields that the type hides are saved too', async () => {
  const sent = await openDistributorStep(ROUTE, {
    distributor: REJECTED,
    replies: {'/api/v1/files': ok({fileRequestId: 'f1'})},
  });
  // The stored deposit is of type Non-Mobility, whose amount is fixed and can't be edited.
  expect(screen.getByDisplayValue('10000').props.editable).toBe(false);
  await pressEach('Security type', 'Mobility');
  expect(screen.queryByLabelText('Sender name')).toBeNull();
  // The empty shot adds nothing, so a, b and c fill the three places and d meets the limit.
  // Removing photo 1 drops a, and e then joins the end, which gives b, c, e.
  await takePhotos('a', undefined, 'b', 'c', 'd');
  expect(inFront()).toEqual({route: ROUTE, popup: 'Maximum 3 images are allowed'});
  await tap('Ok');
  await press('Remove photo 1');
  await takePhotos('e');
  await pressTwiceAndWait('Proceed');

  // Takes the first two arguments of the first conversion. The paths travel as one JSON string,
  // and the file name is kept to compare it with the one that is registered.
  const [[paths, fileName]] = callsOf(PDF);
  expect([paths, fileName]).toEqual([
    '["b","c","e"]',
    expect.stringMatching(`^${REJECTED}_SECURITY_DEPOSIT_\\d{13}$`),
  ]);
  expect(sent(REGISTER).map(({headers, body}) => [headers.customerhandlenumber, body])).toEqual([
    [REJECTED, {appId: `DST${REJECTED}`, docType: 'SECURITY_DEPOSIT', fileRequestId: 'f1', fileName}],
  ]);
  // Choosing Mobility has emptied the amount, but the sender and the mode of payment of the stored
  // deposit are still sent, though the form no longer shows them.
  expect(sent(SAVE)).toMatchObject([{body: {amount: '', senderName: 'Meena Agarwal', paymentMode: 'NEFT'}}]);
});

test.each<[string, Replies, string, string]>([
  ['no PDF in time', {}, 'Something went wrong', 'Document Rejected'],
  ['no file id', {'/api/v1/files': ok({})}, 'Something went wrong', 'Document Rejected'],
  ['a refused registration', {[REGISTER]: refuse('Not filed.')}, 'Not filed.', 'Document Rejected'],
  ['a lost registration', {[REGISTER]: badGateway}, 'Something went wrong', 'Document Rejected'],
  ['an expired session', {[REGISTER]: unauthorized}, SESSION_EXPIRED, 'Document Rejected'],
  ['a refused save', {[SAVE]: refuse('Not paid.')}, 'Not paid.', 'Uploaded Successfully'],
])('how a rejected proof is marked after new photos and %s', async (what, replies, told, mark) => {
  const sent = await openDistributorStep(ROUTE, {distributor: REJECTED, replies});
  // Without an answer from the converter, only the time that passes can end the upload.
  if (what === 'no PDF in time') silence(PDF);
  await takePhotos('a');
  await pressTwiceAndWait('Proceed');
  screen.getByText(mark);
  screen.getByLabelText('Photo 1');
  // The save comes after an accepted registration, so it is reached just in the case that sets a
  // reply for it. There the rejection has already given way to the success mark.
  expect(sent(SAVE)).toHaveLength(SAVE in replies ? 1 : 0);
  expect(inFront()).toEqual({route: ROUTE, popup: told});
  await tap('Ok');
});

/**
 * Step states with no summary entry. The first case adds a pending summary and lands there;
 * without it, the route is the dashboard or, when the user came from the summary, the summary
 * again.
 */
const later = {security: 'PENDING', document: 'COMPLETED_LOCKED'};

test.each<[string, string, Parameters<typeof openDistributorStep>[1]]>([
  ['the next unfinished step', 'Summary', {state: {distAppStates: {...later, summary: 'PENDING'}}}],
  ['the dashboard, if there is none,', 'distributorOnb', {state: {distAppStates: later}}],
  ['the summary, if it came from there,', 'Summary', {state: {distAppStates: later}, fromScreen: 'Summary'}],
])(
  'a saved deposit goes on to %s without a new proof, though its own was rejected',
  async (_, route, opening) => {
    const sent = await openDistributorStep(ROUTE, {distributor: REJECTED, ...opening});
    await pressTwiceAndWait('Proceed');
    // No photo was taken, so nothing is registered: the id of the rejected proof is enough to pass
    // the photo check.
    expect({...inFront(), registrations: sent(REGISTER), amount: sent(SAVE)[0].body.amount}).toEqual({
      route,
      registrations: [],
      amount: '10000',
    });
  },
);

test.each<[string, () => Promise<void>, amount: string]>([
  ['type', () => pressEach('Security type', 'Bank guarantee'), ''],
  ['amount', () => type('Security amount', '500'), '500'],
])('after an entered %s a late deposit fills in neither type nor amount', async (_, enter, amount) => {
  // The test keeps hold of this object, because deleting the key below is what makes the next read
  // of the deposit succeed.
  const replies: Replies = {'/get/security': badGateway};
  await openDistributorStep(ROUTE, {distributor: REJECTED, replies});
  await enter();
  delete replies['/get/security'];
  // This press finds the deposit missing and loads it. The sender is filled in, but type and
  // amount belong together: entering one of them keeps the stored values out of both.
  await pressTwiceAndWait('Proceed');
  screen.getByDisplayValue('Meena Agarwal');
  expect([screen.getByLabelText('Security amount').props.value, screen.queryByText('Non-Mobility')]).toEqual([
    amount,
    null,
  ]);
});

test('without its lists the step reads no deposit, and shows no popup', async () => {
  const sent = await openDistributorStep(ROUTE, {replies: {'/get/static': refuse('No lists.')}});
  // The refusal stays silent, and toEqual would report a popup here. The deposit is not requested
  // at all, since the step reads it only after the lists.
  expect(inFront()).toEqual({route: ROUTE});
  expect(sent('/get/security')).toEqual([]);
});
