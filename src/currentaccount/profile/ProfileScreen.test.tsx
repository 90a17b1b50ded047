import {screen} from '@testing-library/react-native';
import {ok, type Reply} from '~sandbox/bank/reply';
import {isLoading} from '~sandbox/testing/openRoot';
import {lost} from '~sandbox/testing/replies';
import {logIn, refusedWith, shownOf, submitPasscode} from '~sandbox/testing/selfService';
import {press} from '~sandbox/testing/user';
import {Cont} from '../constants/Cont';
import {URL} from '../constants/URL';

jest.useFakeTimers();

async function open(reply?: Reply) {
  await logIn(reply && {[URL.CA_API_MPIN]: reply});
  await press('View Profile');
  await submitPasscode();
}

test('one section of the profile is open at a time', async () => {
  await open();
  screen.getByRole('header', {name: 'View Profile'});
  const texts = [
    '1300000201',
    'VTMB0000001',
    '14 Station Road, Agra, Uttar Pradesh, 282001,',
    '7 Temple Lane, Agra',
  ];

  await press('Account Details');
  expect(shownOf(...texts, 'Registered Phone Number :')).toEqual([
    texts[0],
    texts[1],
    'Registered Phone Number :',
  ]);
  await press('Address Details');
  expect(shownOf(...texts)).toEqual([texts[2]]);
  await press('Nomination Details');
  expect(shownOf(...texts)).toEqual([texts[3]]);
  await press('Nomination Details');
  expect(shownOf(...texts)).toEqual([]);
});

test.each([
  ['no e-mail addresses', 'Account Details', Cont.Email_Id_not_provided, 1, {}],
  [
    'an empty e-mail address',
    'Account Details',
    Cont.Email_Id_not_provided,
    0,
    {emailAddressMAp: {PRIMARY: ''}},
  ],
  ['null for its nominee', 'Nomination Details', Cont.nominee_details_not_provided, 2, {nominee: null}],
  [
    'NA for its nominee',
    'Nomination Details',
    Cont.nominee_details_not_provided,
    1,
    {nominee: {nomineeName: 'NA', nomineeCity: 'NA'}},
  ],
])(
  'for a profile with %s, the section "%s" shows "%s" %i times',
  async (_, section, text, times, profile) => {
    await open(ok(profile, {code: '000'}));
    await press(section);
    expect(screen.queryAllByText(text)).toHaveLength(times);
  },
);

test.each([
  ['an expired passcode', refusedWith('MPIN_9019'), Cont.MpinExpired],
  ['a lost reply', lost, Cont.TechnicalIssue],
])('after %s the passcode entry stays', async (_, reply, message) => {
  await open(reply);
  expect([shownOf(message, 'Account Details'), isLoading()]).toEqual([[message], false]);
});
