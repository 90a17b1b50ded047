/*
 * Runs both checks of a settings file against tables of small changes. The first table changes the
 * development settings and expects `checkSettings` to report misfits in shape or format. The
 * second changes an invented release, derived from the same settings, and expects `checkRelease`
 * to report what was left from development.
 */
import shape from '../settings/development.json';
import {checkRelease, checkSettings} from './checkSettings';

/**
 * `fewerHosts` lacks just this one host. The host itself serves below as a well-formed text and as
 * a sandbox host.
 */
const {uat, ...fewerHosts} = shape.hosts;
const terms = shape.texts.bbpsAgentTerms;

// The kind is compared before the rule: '30' fails as a text, while 30 passes as a number and then
// fails the minimum of 1000. Each entry of a list is compared with the model's first, so the
// number of paragraphs is free, and the 7 is reported at index 1.
test.each([
  ['the development settings', {}, []],
  ['a missing host', {hosts: fewerHosts}, ['hosts.uat is missing']],
  ['a missing group', {limits: undefined}, ['limits is missing']],
  ['an unknown name', {limits: {...shape.limits, wait: 1}}, ['limits.wait is unknown']],
  ['a text for a number', {limits: {...shape.limits, request: '30'}}, ['limits.request must be a number']],
  ['a text for a group', {hosts: uat}, ['hosts must be a group']],
  ['an empty text', {texts: {...shape.texts, BANK_LEGAL_NAME: ''}}, ['texts.BANK_LEGAL_NAME is empty']],
  ['null for a text', {buildType: null}, ['buildType must be a string']],
  [
    'a build type that does not exist',
    {buildType: 'Release'},
    ['buildType must be one of release, preprod, debug'],
  ],
  [
    'a time limit in seconds',
    {limits: {...shape.limits, request: 30}},
    ['limits.request must be in milliseconds, at least 1000'],
  ],
  [
    "a font's file name with its ending",
    {fonts: {regular: 'Bank-Regular.ttf', signature: 'Bank.Signature'}},
    ['fonts.regular must be the name of a font file without .ttf or .otf'],
  ],
  ['null for a group', {codes: null}, ['codes must be a group']],
  ['more paragraphs of terms', {texts: {...shape.texts, bbpsAgentTerms: [...terms, 'Further terms']}}, []],
  ['fewer paragraphs of terms', {texts: {...shape.texts, bbpsAgentTerms: ['All terms']}}, []],
  [
    'terms without a paragraph',
    {texts: {...shape.texts, bbpsAgentTerms: []}},
    ['texts.bbpsAgentTerms is empty'],
  ],
  [
    'a paragraph that is no text',
    {texts: {...shape.texts, bbpsAgentTerms: ['Terms', 7]}},
    ['texts.bbpsAgentTerms.1 must be a string'],
  ],
  [
    'a text for a list',
    {texts: {...shape.texts, bbpsAgentTerms: 'All terms'}},
    ['texts.bbpsAgentTerms must be a list'],
  ],
  [
    'an address for a host',
    {hosts: {...shape.hosts, uat: `https://${uat}/`}},
    ['hosts.uat must be a host name'],
  ],
  [
    'a page without encryption, and a text that is no address',
    {pages: {...shape.pages, appStore: 'http://store.example/app', fseTerms: 'terms'}},
    ['pages.appStore must be an https address', 'pages.fseTerms must be an https address'],
  ],
])('%s', (_, change, faults) => {
  // The spread replaces whole groups, so a row must repeat the entries it wants to keep, or they
  // too would be reported missing.
  expect(checkSettings({...shape, ...change}, shape)).toEqual(faults);
});

/**
 * The sandbox pattern accepts no dot or letter after `.example`, so `.example.com` counts as a
 * host of its own.
 */
const ownHosts = JSON.parse(JSON.stringify(shape).replaceAll('.example', '.example.com'));
const own = (group: object) =>
  JSON.parse(JSON.stringify(group), (_, value) => (typeof value === 'string' ? `Our own ${value}` : value));
/**
 * The texts come from `ownHosts` because a prefix alone would leave any sandbox host inside them.
 */
const production = {...ownHosts, codes: own(shape.codes), texts: own(ownHosts.texts)};
const ofSandbox = (path: string) => [`${path} has a host of the sandbox (.example)`];
const ofDevelopment = (path: string) => [`${path} is still that of the development settings`];

// `checkRelease` doesn't look for missing settings, so a row may cut a group down to one entry.
// Leftovers are found by value, not by place: the development paragraph at index 3 is reported at
// index 1.
test.each([
  ['hosts of its own', {}, []],
  ['a host of the sandbox', {hosts: {...production.hosts, uat}}, ofSandbox('hosts.uat')],
  ['a page of the sandbox', {pages: {fseTerms: 'https://Pages.EXAMPLE:8443/a'}}, ofSandbox('pages.fseTerms')],
  ['a mailbox of the sandbox', {texts: {EMAIL: 'care@vantor.example'}}, ofSandbox('texts.EMAIL')],
  [
    "the sandbox's key",
    {codes: {...production.codes, aadhaarVaultKey: shape.codes.aadhaarVaultKey}},
    ofDevelopment('codes.aadhaarVaultKey'),
  ],
  [
    "one paragraph of the sandbox's terms",
    {texts: {...production.texts, bbpsAgentTerms: ['Terms', terms[3], 'Further terms']}},
    ofDevelopment('texts.bbpsAgentTerms.1'),
  ],
  [
    "the bank's name and a fixed id of its services, which stay the same",
    {
      codes: {...production.codes, enquiryRequestId: shape.codes.enquiryRequestId},
      texts: {...production.texts, BANK_LEGAL_NAME: shape.texts.BANK_LEGAL_NAME},
    },
    [],
  ],
  ['the debug flag', {debug: true}, ['debug must be false in a "release"']],
  ['the debug flag, as a test build', {buildType: 'debug', debug: true}, []],
])('a release with %s', (_, change, faults) => {
  expect(checkRelease({...production, ...change}, shape)).toEqual(faults);
});
