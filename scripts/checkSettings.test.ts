import shape from '../settings/development.json';
import {checkRelease, checkSettings} from './checkSettings';

const {uat, ...fewerHosts} = shape.hosts;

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
  ['a time limit of 0', {limits: {...shape.limits, request: 0}}, ['limits.request must be more than 0']],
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
  expect(checkSettings({...shape, ...change}, shape)).toEqual(faults);
});

const production = JSON.parse(JSON.stringify(shape).replaceAll('.example', '.example.com'));
const ofSandbox = (path: string) => [`${path} has a host of the sandbox (.example)`];

test.each([
  ['hosts of its own', {}, []],
  ['a host of the sandbox', {hosts: {...production.hosts, uat}}, ofSandbox('hosts.uat')],
  ['a page of the sandbox', {pages: {fseTerms: 'https://Pages.EXAMPLE:8443/a'}}, ofSandbox('pages.fseTerms')],
  ['a mailbox of the sandbox', {texts: {EMAIL: 'care@vantor.example'}}, ofSandbox('texts.EMAIL')],
  ['the debug flag', {debug: true}, ['debug must be false in a "release"']],
  ['the debug flag, as a test build', {buildType: 'debug', debug: true}, []],
])('a release with %s', (_, change, faults) => {
  expect(checkRelease({...production, ...change})).toEqual(faults);
});
