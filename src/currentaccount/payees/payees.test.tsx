import {screen} from '@testing-library/react-native';
import {settings} from '@/settings';
import {imran, meera} from '~sandbox/bank/holders';
import {ok, type Replies} from '~sandbox/bank/reply';
import {eventsLogged} from '~sandbox/testing/hostCalls';
import {isLoading} from '~sandbox/testing/openRoot';
import {lost} from '~sandbox/testing/replies';
import {goTo, logIn, refusedWith, shownOf, stack, submitPasscode} from '~sandbox/testing/selfService';
import {press, pressBack, pressEach, pressTwice, settle, tap, type} from '~sandbox/testing/user';
import {Cont} from '../constants/Cont';
import {URL} from '../constants/URL';

jest.useFakeTimers();

const MEERA = String(meera.session.merchantMsisdn);
const KAVERI = '9811100009';

const NONE = Cont.you_havent_added_any_beneficiary_yet;

const labels = [
  Cont.Beneficiary_name,
  Cont.Beneficiary_mobile_number,
  Cont.Account_number,
  Cont.Confirm_account_number,
  Cont.IFSC_Code,
];

/** The texts are in the order of `labels`. */
async function fill(...texts: string[]) {
  for (const [place, text] of texts.entries()) await type(labels[place], text);
}

async function openList(replies?: Replies, holder = meera) {
  const session = await logIn(replies, holder);
  await goTo('ManageBeneficiary');
  return session;
}

async function addWithinBank() {
  await press('+ADD BENEFICIARY');
  await fill('Kaveri', KAVERI);
  await press('NEXT');
  await submitPasscode();
}

test('both lists are asked for at once; an id is encoded in the address, and raw in the hash', async () => {
  const {requests} = await openList({[URL.CA_API_NO_MPIN]: ok({natlId: '9#1?'})});
  await press('Other Banks');
  await press(/SHREE GANESH/);

  expect(shownOf('bank :Narmada Valley Bank', 'a/c number : 501002003004', 'RAVI KUMAR')).toHaveLength(2);
  const requestId = {'x-request-id': settings.codes.beneficiaryRequestId};
  expect(requests).toMatchObject([
    {at: {id: '9#1?'}, headers: {'x-hash': 'P2P#9#1?#sandbox', ...requestId}},
    {at: {id: '9#1?'}, headers: {'x-hash': 'P2B#9#1?#sandbox', ...requestId}},
  ]);
});

test.each([
  ['a lost reply', lost],
  ['a reply without a list', ok({no: 'list'})],
])('after %s a list is empty, and the other one is still shown', async (_, reply) => {
  await openList({[`${URL.GET_BENE_LIST_P2P}{id}`]: reply});
  expect([shownOf(NONE), isLoading()]).toEqual([[NONE], false]);
  await press('Other Banks');
  screen.getByText(/SHREE GANESH/);
});

test('without a profile nothing is sent: the lists are empty, and adding fails', async () => {
  const {requests} = await openList(undefined, imran);
  screen.getByText(NONE);
  await addWithinBank();
  expect([shownOf(Cont.beneficiary_addition_failed).length, requests]).toEqual([1, []]);
});

test('a payee without an id opens like the others, and can only be paid', async () => {
  await openList({
    [`${URL.GET_BENE_LIST_P2P}{id}`]: ok([{beneficiaryName: 'Ravi'}, {beneficiaryName: 'Uma'}]),
  });
  expect(shownOf(Cont.SendMoney)).toEqual([]);
  await press('RAVI');
  expect(shownOf(Cont.SendMoney, Cont.DELETE)).toEqual([Cont.SendMoney]);
});

describe('deleting', () => {
  async function deleteRavi(replies?: Replies) {
    const session = await openList(replies);
    await pressEach(/RAVI KUMAR/, 'DELETE', 'OK');
    screen.getByRole('header', {name: 'Verify Passcode'});
    await submitPasscode();
    return session;
  }

  test('the back key says no to the question', async () => {
    const {requests} = await openList();
    await pressEach(/RAVI KUMAR/, 'DELETE');
    await pressBack();
    expect(shownOf(/^Are you sure/, 'Enter Passcode', 'RAVI KUMAR')).toEqual(['RAVI KUMAR']);
    expect([stack(), requests.length]).toEqual([['Dashboard', 'ManageBeneficiary'], 2]);
  });

  test('takes the passcode, and loads the lists again', async () => {
    const {requests} = await deleteRavi();
    screen.getByText(Cont.beneficiary_deleted_successfully);
    await press('OK');
    await settle();

    expect(shownOf('Manage Beneficiary', 'RAVI KUMAR', 'LAKSHMI DAIRY')).toEqual([
      'Manage Beneficiary',
      'LAKSHMI DAIRY',
    ]);
    expect([requests[2].body, requests[2].headers['x-hash']]).toEqual([
      {beneficiaryId: 'B1', customerId: MEERA, mpin: '1234', useCaseId: 'P2P'},
      `B1#${MEERA}#1234#P2P#sandbox`,
    ]);
  });

  test.each([
    ['a wrong passcode', refusedWith('P2B110'), [Cont.IncorrectMpin, 'Enter Passcode']],
    ['a blocked passcode', refusedWith('P2B116'), [Cont.MpinBlocked, 'Enter Passcode']],
    ['any other refusal', refusedWith('500'), [Cont.sorry_could_not_delete_beneficiary, 'OK']],
    ['a lost reply', lost, ['failed', 'OK']],
    ['an empty reply', {body: {}}, ['RAVI KUMAR']],
  ])('that ends in %s shows %j', async (_, reply, texts) => {
    await deleteRavi({[URL.DEL_BENE]: reply});
    expect(shownOf(...new Set([...texts, 'Enter Passcode', 'OK']))).toEqual(texts);
  });
});

describe('adding', () => {
  test('within the bank opens a new list in place of the form', async () => {
    const {requests} = await openList();
    await addWithinBank();
    await tap('SUBMIT', 'forgot passcode');
    expect(shownOf(Cont.bene_added_succes, 'mobile number', 'IFSC code')).toHaveLength(2);
    await pressTwice('OK');
    await screen.findByText('KAVERI');

    expect(stack()).toEqual(['Dashboard', 'ManageBeneficiary', 'ManageBeneficiary']);
    expect([JSON.stringify(requests[2].body), requests[2].headers['x-hash']]).toEqual([
      `{"beneficiaryMobileNumber":"${KAVERI}","beneficiaryName":"Kaveri","customerId":"${MEERA}","mpin":"1234","useCaseId":"P2P"}`,
      `null#null#${KAVERI}#Kaveri#${MEERA}#1234#P2P#sandbox`,
    ]);
  });

  test('at another bank takes the IFSC from the finder', async () => {
    const {requests} = await openList();
    await pressEach('Other Banks', '+ADD BENEFICIARY');
    await fill('Kaveri', KAVERI, '5010020030', '5010020030');
    await press('SEARCH IFSC CODE');
    for (const choice of [
      ['bank name', 'Narmada Valley Bank'],
      ['select state', 'Delhi'],
      ['select district', 'New Delhi'],
      ['select branch', 'Station Road'],
    ]) {
      await settle();
      await pressEach(...choice);
    }
    await pressEach('DONE', 'NEXT');
    await submitPasscode();

    expect(shownOf('5010020030', 'NRMV0001201')).toHaveLength(2);
    expect(requests.at(-1)).toMatchObject({
      body: {beneficiaryAccountNumber: '5010020030', beneficiaryIfsc: 'NRMV0001201', useCaseId: 'P2B'},
      headers: {'x-hash': `5010020030#NRMV0001201#${KAVERI}#Kaveri#${MEERA}#1234#P2B#sandbox`},
    });
    expect(eventsLogged().filter(event => event === 'A_CA_SRCH_IFSC_GET_STAT_I')).toHaveLength(2);
  });

  test.each([
    ['an unknown account', refusedWith('P2B113'), Cont.account_not_valid],
    ['a payee who is there already', refusedWith('P2B108'), Cont.This_beneficiary_is_already_added],
    ['an unknown IFSC', refusedWith('P2B109'), Cont.invalidIfscMsg],
    ['any other refusal', refusedWith('500'), Cont.beneficiary_addition_failed],
    ["a gateway's failure", {status: 502, body: ''}, Cont.Cannot_process_request],
    ['a lost reply', lost, Cont.beneficiary_addition_failed],
  ])('that ends in %s shows the reason, and leads back to the list', async (_, reply, message) => {
    await openList({[URL.ADD_BENE]: reply});
    await addWithinBank();
    screen.getByText(message);
    await press('OK');
    expect(stack()).toEqual(['Dashboard', 'ManageBeneficiary']);
  });
});

test("the holder's own number is refused, even if the profile has it as a number", async () => {
  await openList({[URL.CA_API_NO_MPIN]: ok({natlId: Number(MEERA)})});
  await press('+ADD BENEFICIARY');
  await fill('Meera', MEERA);
  await press('NEXT');
  screen.getByText(Cont.You_cannot_add_yourself_as_beneficiary);
});

const NAME = Cont.Please_enter_correct_name;
const SELF = Cont.You_cannot_add_yourself_as_beneficiary;
const IFSC = Cont.Please_enter_a_valid_ifsc_code;
const ACCOUNT = [Cont.Please_enter_valid_account_number, Cont.Please_enter_account_number];

test.each<['AddBeneficiary' | 'SendMoney', string, string[], string[]]>([
  [
    'AddBeneficiary',
    'a fault in every field',
    ['R2D2', '5811100009', '123456789', '123456789', 'nrmv0001201'],
    [NAME, ...ACCOUNT, IFSC, Cont.Please_enter_a_valid_mobileNumber],
  ],
  [
    'AddBeneficiary',
    "the holder's own number in every field",
    ['Ravi1', MEERA, MEERA, MEERA, 'NRMV0001201'],
    [SELF, SELF, SELF],
  ],
  [
    'AddBeneficiary',
    'account numbers that differ',
    ['Ravi', KAVERI, '1234567890', '1234567891', 'NRMV0001201'],
    [Cont.The_account_number_does_not_match],
  ],
  [
    'AddBeneficiary',
    'a pasted number that Android has cut for the blank before it',
    ['Ravi', KAVERI, ' 123456789012345678', '12345678901234567', 'NRMV0001201'],
    [Cont.The_account_number_does_not_match],
  ],
  [
    'SendMoney',
    'a fault in every field',
    ['Ravi1', '981110000', '1234567', '', 'NRMVX001201'],
    [NAME, ...ACCOUNT, IFSC, Cont.Please_enter_valid_mobile_number],
  ],
  [
    'SendMoney',
    'account numbers that differ',
    ['Ravi', MEERA, '12345678', '12345679', 'NRMV0001201'],
    [Cont.The_account_number_does_not_match],
  ],
])('%s refuses %s, and the bank switch empties the form', async (route, _, texts, messages) => {
  const faults = () =>
    screen.queryAllByText(/^(Please|You cannot|The account)/).map(text => text.props.children);
  await logIn();
  await goTo(route);
  await press('Other Banks');
  await fill(...texts);
  await press('NEXT');
  expect(faults()).toEqual(messages);

  await pressEach('Within VTM', 'Other Banks');
  expect([faults(), screen.queryAllByDisplayValue(/./)]).toEqual([[], []]);
});
