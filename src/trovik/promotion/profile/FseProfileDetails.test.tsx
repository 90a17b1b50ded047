import {act, screen} from '@testing-library/react-native';
import {loaderFor} from '@/trovik/core/overlays/loaderFor';
import {store} from '@/trovik/core/state/store';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {filledIn} from '~sandbox/roots/scenes/promotion';
import {openScreen} from '~sandbox/testing/openScreen';
import {apptype} from '~sandbox/testing/promotion';
import {sentTo} from '~sandbox/testing/requests';
import {inFront, isLoaderOn, shownRoute} from '~sandbox/testing/shown';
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
  ['no name', '', ['Language', 'Hindi'], "Please enter father's name"],
  ['a name with a digit', 'A.1B', ['Language', 'Hindi'], "Please enter valid father's name"],
  ['no language', 'A.B.C', [], 'Please select language'],
  [
    'a language that was taken back',
    'A.B.C',
    ['Language', 'Hindi', 'Language', 'Select'],
    'Please select language',
  ],
])('refuses %s, whatever an earlier registration has left', async (_, careOf, choices, message) => {
  await open();
  await type('Care of', careOf);
  await pressEach(...choices, 'Proceed');
  await rest(1200);
  expect(screen.getByText(message)).toBeVisible();
  expect([shownRoute(), isLoaderOn()]).toEqual(['FseProfileDetails', false]);
});

test('continues without a profile, but not with that of an earlier registration', async () => {
  await open({[PROFILE]: refuse('No profile')});
  await press('Ok');
  await type('Care of', "Ram  D'Souza 3");
  await pressEach('Language', 'Tamil', 'Proceed');
  await rest(1500);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'DistributorOfficeDetails', apptype: 'PRM_FSE'});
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
  expect(inFront()).toEqual({route: 'FseProfileDetails'});
  await pressEach('Language', 'Tamil', 'Proceed');
  await rest(1500);
  expect(inFront()).toEqual({route: 'DistributorOfficeDetails'});
});

test('the first reply switches off the loader, and the back key ends the registration', async () => {
  await open({[PROFILE]: {...ok({dob: '01/02/1990'}), delay: 5000}});
  expect(isLoaderOn()).toBe(false);
  await pressBack();
  await rest(5000);
  expect({...inFront(), apptype: apptype()}).toEqual({route: 'Dashboard', apptype: 'PRM'});
  expect(store.getState().fseProfileDetails).toBeNull();
});

test('a late profile leaves the loader of the next step on', async () => {
  await open({[PROFILE]: {...ok({dob: '01/02/1990'}), delay: 5000}});
  await type('Care of', 'Ram');
  await pressEach('Language', 'Tamil', 'Proceed');
  await rest(1500);
  act(loaderFor().show);
  await rest(5000);
  expect([shownRoute(), isLoaderOn()]).toEqual(['DistributorOfficeDetails', true]);
});
