import {setLocation} from '@/trovik/core/phone/positionHolder';
import {MessageConst as text} from '@/trovik/texts/MessageConst';
import {ok} from '~sandbox/bank/reply';
import {newSession} from '~sandbox/bank/session';
import {resetTrovik, setState} from '~sandbox/roots/trovik';
import {connectBank} from '~sandbox/testing/connectBank';
import {popup} from '~sandbox/testing/shown';
import {awaitState, type Wait} from './awaitState';
import {incomeWait, waits} from './waits';

jest.useFakeTimers();

async function run(wait: Wait, state: object) {
  const session = newSession();
  connectBank(session, {'/state/phone': ok(state)});
  resetTrovik();
  setState({isShopPhotoAutomationEnable: true});
  setLocation({latitude: 28, longitude: 77});
  const began = Date.now();
  const waiting = awaitState(wait, new AbortController().signal).then(({reached}) => ({
    end: reached ? 'reached' : popup()?.message2,
    reads: session.requests.length,
    seconds: Math.round((Date.now() - began) / 1000),
  }));
  await jest.advanceTimersByTimeAsync(40_000);
  return waiting;
}

const passed = {status: 'SUCCESS'};
const failed = (message: string, status = 'FAILED') => ({status, message});
const all = (...names: string[]) => Object.fromEntries(names.map(name => [name, passed]));

const mobile = {dedupeConsumerResponses: all('RET_MOB_DEDUPE', 'RET_PRM_MOB_DEDUPE')};
const lists = all(
  'RET_EXT_BLACKLIST',
  ...['AADHAAR', 'FULLNAME', 'MOBILENO', 'PAN'].map(name => `RET_INT_BLACKLIST_${name}`),
);
const listed = {blacklistConsumerResponses: lists};
const deduped = {...listed, dedupeConsumerResponses: all('RET_PAN_DEDUPE', 'RET_GST_DEDUPE')};
const named = {...deduped, nameMatchResponse: failed('', 'PARTIAL_SUCCESS')};
const pan = (check: object, docStatus?: string) => ({
  docStatus,
  docAuxiliaryInfo: {PAN_NSDL_VERIFICATION: check},
});
const gst = (check: object) => ({docAuxiliaryInfo: {GST_VERIFICATION: check}});
const aua = (check: object) => ({auaConsumerResponses: {RET_AUA_STATE: check}});

const table = {...waits, income: incomeWait(false), 'income with GST': incomeWait(true)};
type Case = [wait: keyof typeof table, about: string, state: object, end: string];

test.each<Case>([
  [
    'otp',
    'a further state beside a failed check',
    {appState: '5001.5', verifyOtpResponse: failed('Late.')},
    'reached',
  ],
  [
    'otp',
    'the first of two failed checks',
    {verifyOtpResponse: failed('Second.'), dedupeConsumerResponses: {RET_PRM_MOB_DEDUPE: failed('First.')}},
    'First.',
  ],
  ['mapping', 'its state', {appState: '5001.5'}, 'reached'],
  [
    'mapping',
    'a failed check after one that passed',
    {distributorMappingResponse: passed, aboepStateResponse: failed('Limit.')},
    'Limit.',
  ],
  [
    'creation',
    'its state with the mode of the photo check',
    {appState: '5002', shopPhotoVerificationModeDetails: passed},
    'reached',
  ],
  ['income', 'its state', {appState: '5004'}, 'reached'],
  [
    'income',
    'a failed PAN before a failed GST number',
    {documents: [gst(failed('Second.')), pan(passed), pan(failed('First.'))]},
    'First.',
  ],
  [
    'income',
    'an unlinked PAN, with the link',
    {panAadhaarLinkageResponse: {...failed('Link it.'), linkPanToAadhaar: 'Here'}},
    'Link it.\nHere',
  ],
  ['retailerAuthentication', 'a finger that does not match', aua(failed('No match.')), 'No match.'],
  [
    'agentAuthentication',
    'a finger that does not match',
    {appState: '5007', ...aua(failed('No match.'))},
    'No match.',
  ],
  ['agentAuthentication', 'a further state', {appState: '5010'}, 'reached'],
])('the %s wait ends at once on %s', async (wait, _, state, end) => {
  expect(await run(table[wait], state)).toEqual({end, reads: 1, seconds: 0});
});

test.each<Case>([
  ['otp', 'no check of the number', {verifyOtpResponse: passed}, text.DEDUPE_FAILURE],
  ['otp', 'no check of the OTP', mobile, text.OTP_VERIFICATION_FAILURE],
  [
    'otp',
    'passed checks without its state',
    {...mobile, verifyOtpResponse: passed},
    text.SERVER_CONNECTION_FAILURE,
  ],
  ['mapping', 'a further state', {appState: '5002'}, text.DISTRIBUTER_FAILURE],
  [
    'mapping',
    'the first of its two checks',
    all('distributorMappingResponse'),
    text.DISTRIBUTER_ABOP_FAILURE,
  ],
  [
    'mapping',
    'passed checks without its state',
    all('distributorMappingResponse', 'aboepStateResponse'),
    text.SERVER_CONNECTION_FAILURE,
  ],
  [
    'creation',
    'its state without the mode of the photo check',
    {appState: '5002'},
    text.SERVER_CONNECTION_FAILURE,
  ],
  [
    'income',
    'a further state, and a failed PAN that was replaced',
    {appState: '5005', documents: [pan(failed('Replaced.'), '4002')]},
    text.BLACKLIST_FAILURE,
  ],
  ['income with GST', 'no blacklist for the GST number', listed, text.BLACKLIST_FAILURE],
  [
    'income',
    'a blacklist in review, and no check for duplicates',
    {blacklistConsumerResponses: {...lists, RET_EXT_BLACKLIST: failed('', 'IN-REVIEW')}},
    text.DEDUPE_FAILURE,
  ],
  ['income', 'no check of the names', deduped, text.NAME_MISMATCH_FAILURE],
  [
    'income',
    'names that match in part, and no check of the GST number',
    named,
    text.GST_VERIFICATION_FAILURE,
  ],
  [
    'income',
    'passed checks without its state',
    {...named, documents: [gst(passed)]},
    text.SERVER_CONNECTION_FAILURE,
  ],
  ['shop', 'a further state', {appState: '5007'}, text.SERVER_CONNECTION_FAILURE],
  ['retailerAuthentication', 'a further state', {appState: '5008'}, text.AUA_FAILURE],
  [
    'agentAuthentication',
    'a finger that matches, without its state',
    aua(passed),
    text.SERVER_CONNECTION_FAILURE,
  ],
])('the %s wait gives up on %s', async (wait, _, state, end) => {
  expect(await run(table[wait], state)).toEqual({end, reads: 20, seconds: 35});
});

test('the wait for the profile gives up after half as many replies', async () => {
  expect(await run(waits.profile, {appState: '5006'})).toEqual({
    end: text.SERVER_CONNECTION_FAILURE,
    reads: 10,
    seconds: 9,
  });
});
