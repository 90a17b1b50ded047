import {fireEvent, screen} from '@testing-library/react-native';
import {settings} from '@/settings';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {question, tickBox} from '~sandbox/bank/currentAccount/contentParts';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {openedLinks} from '~sandbox/testing/hostCalls';
import {openLastStep, stack} from '~sandbox/testing/openLastStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {inFront} from '~sandbox/testing/shown';
import {press, pressEach, pressTwice, settle} from '~sandbox/testing/user';
import {Cont} from '../common/tables/Cont';

jest.useFakeTimers();

const CONSENTS = '/v3/secured/consents';
const DECLARATION = '/declarations';
const CREDIT = '/getCreditAssessment';
const GENERIC = 'Please provide consent & accept all compulsory declarations to proceed';

const notChallenged = tickBox(Cont.PHY_CHALLENGED_CONSENT, 'Not challenged');
const aeps = [tickBox('AEPS Enablement', 'AEPS on'), tickBox('AEPS Disablement', 'AEPS off')];

const openWith = (list: ConsentRecord[], replies?: Replies, applicant?: string) =>
  openLastStep('TncPage', {
    applicant,
    replies,
    state: {caConsentPrismicRecord: {[Cont.tncScreen]: list}, caIsValidPpimts: true},
  });

async function proceed() {
  await pressTwice('Proceed');
  await settle();
}

test.each([
  ['an individual who is no merchant', {caIsValidMerchant: false}, [/in my name/]],
  [
    'a sole proprietor with FASTag and transit card',
    {caOnbType: 'soleProp' as const, isFastagLinked: true, caIsValidPpimts: true},
    [/firm's name/, /my business/, /merchant payments/, /FASTag/, /transit card/],
  ],
])('%s is asked only what applies', async (_, state, asked) => {
  await openLastStep('TncPage', {state});

  const shown = screen.getAllByText(/sweep account|my business|merchant payments|FASTag|transit card|wallet/);
  expect(shown).toHaveLength(asked.length);
  for (const text of asked) screen.getByText(text);
});

test.each<[string, ConsentRecord[], string[], string]>([
  ['there is no consent', [tickBox('SBA closure consent', 'Never listed')], [], GENERIC],
  [
    'a mandatory one is missing, even if it came without a text',
    [{...tickBox(Cont.TERMS_AND_CONDITIONS, '', 'Accept the terms.'), consentText: undefined}],
    [],
    'Accept the terms.',
  ],
  [
    'AEPS is neither on nor off',
    [tickBox('Terms', 'Terms', 'Accept the terms.'), ...aeps],
    ['AEPS off', 'AEPS on', 'AEPS on'],
    'Please choose whether AEPS is enabled or disabled.',
  ],
  [
    'a card holder says no',
    [question(Cont.PPI_MTS_ConsentType, 'Card', 'Only with it.')],
    ['No'],
    'Only with it.',
  ],
])('nothing is sent while %s', async (_, list, presses, message) => {
  const sent = await openWith(list);
  await pressEach(...presses);
  await proceed();

  expect(screen.getByText(message)).toBeVisible();
  expect(stack()).toEqual(['TncPage']);
  expect(sent()).toEqual([]);
});

test('a physically challenged customer confirms that once; every consent is saved, answered or not', async () => {
  const chat = tickBox(Cont.WHATSAPP_MSG_CONSENT, 'Chat');
  const sent = await openWith([chat, notChallenged, ...aeps, question('Other', 'Other', 'Answer it.')]);
  await pressEach('No', 'AEPS on', 'Proceed', 'Cancel', 'Proceed');
  expect(sent()).toEqual([]);
  await proceed();

  expect(sent(CONSENTS)).toHaveLength(1);
  const [{headers, body}] = sent(CONSENTS);
  expect(headers.customerhandletype).toBe('MOBILE');
  expect(headers).not.toHaveProperty('customerhandlenumber');
  const mobileNumber = APPLICANTS.withoutFee;
  const refused = {mobileNumber, consent: false, consentMode: 'Checkbox'};
  expect(body.data.consents).toEqual([
    {...refused, consentType: 'AEPS Disablement'},
    {...refused, consentType: 'AEPS Enablement', consent: true},
    {...refused, consentType: 'Other', consentMode: 'Radio Button'},
    {...refused, consentType: chat.consentId, consentMode: 'RAPP', consentPurpose: 'WHATSAPP_BANKING'},
    {...refused, consentType: notChallenged.consentId},
  ]);
  expect(sent(`/C${mobileNumber}/declarations`)).toMatchObject([
    {
      body: {
        data: {politicallyExposedPerson: 'N', physicallyChallenged: 'Y'},
        meta: {appId: `CA${mobileNumber}`},
      },
    },
  ]);
  expect(stack()).toEqual(['TncPage', 'FinalBiometric']);
});

test.each<[string, string, Reply, asked: number, RegExp, string?]>([
  ['refused consents', CONSENTS, refuse('No'), 1, /^The consents could not/, '150'],
  ['no reply about the consents', CONSENTS, lost, 1, /^The consents could not/, '151'],
  ['a refused declaration', DECLARATION, refuse('No'), 2, /^The declaration could not/, '152'],
  ['no reply about the declaration', DECLARATION, lost, 2, /^The declaration could not/, '153'],
  ['an unclear credit check', CREDIT, ok({}, {code: '001'}), 3, /^The credit check is out of reach/, '154'],
  ['no reply of the credit check', CREDIT, lost, 3, /^The credit check is out of reach/, '155'],
  ['a failed credit check', CREDIT, refuse('No', {code: '104'}), 3, /failure of CIBIL check/],
])(
  'the page tells of %s, and a second try starts from the beginning',
  async (...[, path, reply, asked, message, code]) => {
    const replies = {[path]: inTurn(reply, ok({}, {code: '000'}))};
    const sent = await openWith([notChallenged], replies, APPLICANTS.payingFeeFirst);
    await press('Not challenged');
    await proceed();
    screen.getByText(message);
    expect(screen.queryByText(/^Error Code/)?.props.children).toBe(code && `Error Code: ${code}`);
    expect({stack: stack(), sent: sent().length}).toEqual({stack: ['TncPage'], sent: asked});

    await proceed();
    expect(stack()).toEqual(['TncPage', 'ChargesScreen']);
    expect(sent(CONSENTS)).toHaveLength(2);
    expect(sent(DECLARATION).at(-1)?.body.data.physicallyChallenged).toBe('N');
  },
);

test.each([
  ['a refusal', APPLICANTS.refusedByCreditCheck, {route: 'FailureScreen', failure: 'CIBIL'}],
  ['unusable details', APPLICANTS.withUnusableDetails, {route: 'FailureScreen', failure: 'CIBIL_FAILURE'}],
  ['a pass, with the fee at the end', APPLICANTS.payingFeeLast, {route: 'FinalBiometric'}],
])('where the credit check leads: %s', async (_, applicant, end) => {
  await openWith([notChallenged], {}, applicant);
  await press('Not challenged');
  await proceed();

  expect(inFront()).toEqual(end);
});

test('a customer who is not asked is not declared as physically challenged', async () => {
  const sent = await openWith([tickBox('Terms', 'Terms')]);
  await proceed();
  expect(sent(DECLARATION)).toMatchObject([{body: {data: {physicallyChallenged: 'N'}}}]);
});

test('marked words open their pages; a text that lacks a mark is shown whole', async () => {
  await openWith([
    tickBox(Cont.TERMS_AND_CONDITIONS, 'I hereby accept the terms <here> and the charges (here).'),
    {...tickBox(Cont.CA_MAINTENANCE_AMOUNT, 'Debit the (fee.', 'It is due.'), errFlag: true},
  ]);
  fireEvent.press(screen.getAllByText('here')[0]);
  const row = screen.getByLabelText(/^I hereby/);
  fireEvent(row, 'accessibilityAction', {nativeEvent: {actionName: row.props.accessibilityActions[1].name}});

  const {children} = screen.getByText('I hereby accept the terms here and the charges here.');
  expect(children.filter((part: unknown) => typeof part === 'string').join('|')).toBe(
    'I hereby accept the terms | and the charges |.',
  );
  for (const text of ['*Debit the (fee.', 'It is due.']) screen.getByText(text);
  expect(openedLinks()).toEqual([settings.pages.currentAccountTerms, settings.pages.scheduleOfCharges]);
});
