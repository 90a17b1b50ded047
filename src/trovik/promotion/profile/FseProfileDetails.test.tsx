import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {filledIn} from '~sandbox/roots/scenes/promotion';
import {openScreen} from '~sandbox/testing/openScreen';
import {appStatus, waitingOn} from '~sandbox/testing/promotion';
import {sentTo} from '~sandbox/testing/requests';
import {press, pressBack, pressEach, rest, settle, type} from '~sandbox/testing/user';
import {enterRegistration} from '../application';

jest.useFakeTimers();

const PROFILE = '/promoter/{mobileNo}';

async function open(replies?: Replies) {
  const bank = await openScreen('FseProfileDetails', {...filledIn, replies, prepare: enterRegistration});
  await settle();
  return bank;
}

test.each([
  ['m', 'Male'],
  ['F', 'Female'],
  ['X', 'Transgender'],
])('shows the applicant, with gender %s as %s', async (gender, label) => {
  const bank = await open({[PROFILE]: ok({gender, dob: '01/02/1990'})});
  const address = '48, Shanti Niwas, Ring Road, Lajpat Nagar, South Delhi, Delhi, 110024';
  for (const text of [label, '01/02/1990', 'XXXXXXXX7058', 'Asha Verma', address]) {
    expect(screen.getByText(text)).toBeVisible();
  }
  expect(sentTo(bank, filledIn.mobileNo)[0].headers).not.toHaveProperty('x-access-token');
});

test.each([
  ['', ['Language', 'Hindi'], "Please enter father's name"],
  ['A.1B', ['Language', 'Hindi'], "Please enter valid father's name"],
  ['A.B.C', [], 'Please select language'],
  ['A.B.C', ['Language', 'Hindi', 'Language', 'Select'], 'Please select language'],
])('refuses %j with %j, whatever an earlier registration has left', async (careOf, choices, message) => {
  await open();
  await type('Care of', careOf);
  await pressEach(...choices, 'Proceed');
  await rest(1200);
  expect(screen.getByText(message)).toBeVisible();
  expect(appStatus()).toMatchObject({route: 'FseProfileDetails', isLoading: false});
});

test('continues without a profile, but not with that of an earlier registration', async () => {
  await open({[PROFILE]: refuse('No profile')});
  await press('Ok');
  await type('Care of', "Ram  D'Souza 3");
  await pressEach('Language', 'Tamil', 'Proceed');
  await rest(1500);
  expect(appStatus()).toEqual(waitingOn('DistributorOfficeDetails', 'PRM_FSE'));
  expect(store.getState()).toMatchObject({
    fseProfileDetails: null,
    fatherName: "Ram D'Souza ",
    selectedLanguage: 'Tamil',
    selectedLanguageId: '005',
  });
});

test('says that there are no languages to choose from, and loads them again', async () => {
  const replies: Replies = {'/fse/config': refuse('No languages')};
  await open(replies);
  await pressEach('Ok', 'Language');
  expect(screen.getByText('No Data Found')).toBeVisible();
  await press('Close');
  await type('Care of', 'Ram');
  delete replies['/fse/config'];
  await press('Proceed');
  await rest(1500);
  expect(appStatus()).toMatchObject({route: 'FseProfileDetails', isLoading: false});
  await pressEach('Language', 'Tamil', 'Proceed');
  await rest(1500);
  expect(appStatus()).toMatchObject({route: 'DistributorOfficeDetails'});
});

test('the first reply switches off the loader, and the back key ends the registration', async () => {
  await open({[PROFILE]: {...ok({dob: '01/02/1990'}), delay: 5000}});
  expect(appStatus().isLoading).toBe(false);
  await pressBack();
  await rest(5000);
  expect(appStatus()).toEqual(waitingOn('Dashboard', 'PRM'));
  expect(store.getState().fseProfileDetails).toBeNull();
});
