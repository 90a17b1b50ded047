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
type Case = [wait: keyof typeof table, state: object, end: string];

test.each<Case>([
  ['otp', {appState: '5001.5', verifyOtpResponse: failed('Late.')}, 'reached'],
  [
    'otp',
    {verifyOtpResponse: failed('Second.'), dedupeConsumerResponses: {RET_PRM_MOB_DEDUPE: failed('First.')}},
    'First.',
  ],
  ['mapping', {appState: '5001.5'}, 'reached'],
  ['mapping', {distributorMappingResponse: passed, aboepStateResponse: failed('Limit.')}, 'Limit.'],
  ['creation', {appState: '5002', shopPhotoVerificationModeDetails: passed}, 'reached'],
  ['income', {appState: '5004'}, 'reached'],
  ['income', {documents: [gst(failed('Second.')), pan(passed), pan(failed('First.'))]}, 'First.'],
  [
    'income',
    {panAadhaarLinkageResponse: {...failed('Link it.'), linkPanToAadhaar: 'Here'}},
    'Link it.\nHere',
  ],
  ['retailerAuthentication', aua(failed('No match.')), 'No match.'],
  ['agentAuthentication', {appState: '5007', ...aua(failed('No match.'))}, 'No match.'],
  ['agentAuthentication', {appState: '5010'}, 'reached'],
])('the %s wait ends at once on %j', async (wait, state, end) => {
  expect(await run(table[wait], state)).toEqual({end, reads: 1, seconds: 0});
});

test.each<Case>([
  ['otp', {verifyOtpResponse: passed}, text.DEDUPE_FAILURE],
  ['otp', mobile, text.OTP_VERIFICATION_FAILURE],
  ['otp', {...mobile, verifyOtpResponse: passed}, text.SERVER_CONNECTION_FAILURE],
  ['mapping', {appState: '5002'}, text.DISTRIBUTER_FAILURE],
  ['mapping', all('distributorMappingResponse'), text.DISTRIBUTER_ABOP_FAILURE],
  ['mapping', all('distributorMappingResponse', 'aboepStateResponse'), text.SERVER_CONNECTION_FAILURE],
  ['creation', {appState: '5002'}, text.SERVER_CONNECTION_FAILURE],
  ['income', {appState: '5005', documents: [pan(failed('Replaced.'), '4002')]}, text.BLACKLIST_FAILURE],
  ['income with GST', listed, text.BLACKLIST_FAILURE],
  [
    'income',
    {blacklistConsumerResponses: {...lists, RET_EXT_BLACKLIST: failed('', 'IN-REVIEW')}},
    text.DEDUPE_FAILURE,
  ],
  ['income', deduped, text.NAME_MISMATCH_FAILURE],
  ['income', named, text.GST_VERIFICATION_FAILURE],
  ['income', {...named, documents: [gst(passed)]}, text.SERVER_CONNECTION_FAILURE],
  ['shop', {appState: '5007'}, text.SERVER_CONNECTION_FAILURE],
  ['retailerAuthentication', {appState: '5008'}, text.AUA_FAILURE],
  ['agentAuthentication', aua(passed), text.SERVER_CONNECTION_FAILURE],
])('the %s wait gives up on %j', async (wait, state, end) => {
  expect(await run(table[wait], state)).toEqual({end, reads: 20, seconds: 35});
});

test('the wait for the profile gives up after half as many replies', async () => {
  expect(await run(waits.profile, {appState: '5006'})).toEqual({
    end: text.SERVER_CONNECTION_FAILURE,
    reads: 10,
    seconds: 9,
  });
});
