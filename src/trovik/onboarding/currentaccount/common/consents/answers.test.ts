import {question, tickBox} from '~sandbox/bank/currentAccount/contentParts';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {Cont} from '../tables/Cont';
import {type Answers, consentPayload, validateConsentData} from './answers';

const list = [
  tickBox('a', '', 'Tick a'),
  tickBox('b', '', ''),
  question('q', '', 'Answer q'),
  tickBox('free', ''),
];

test.each<[string, Answers['checked'], Answers['radioSelect'], string | undefined]>([
  ['nothing is missing', {a: true, b: true}, {q: false}, undefined],
  ['a box is not ticked', {a: false, b: true}, {q: true}, 'Tick a'],
  ['a question is not answered', {a: true, b: true, free: true}, {}, 'Answer q'],
  ['a box without a message is not ticked', {a: true}, {q: true}, Cont.CONSENT_ERR_MSG],
  ['two are missing', {b: true}, {}, Cont.CONSENT_ERR_MSG],
])('the message if %s', (_, checked, radioSelect, message) => {
  expect(validateConsentData(list, {checked, radioSelect})).toBe(message);
});

test('ticks are saved first, then answers, then the untouched boxes as refused', () => {
  const entries = consentPayload(
    list,
    {checked: {b: true, gone: true}, radioSelect: {q: false}},
    APPLICANTS.new,
  );

  expect(entries).toMatchObject([
    {consentType: 'b', consent: true, consentMode: 'Checkbox'},
    {consentType: 'gone', consent: true, consentMode: 'Checkbox'},
    {consentType: 'q', consent: false, consentMode: 'Radio Button'},
    {consentType: 'a', consent: false, consentMode: 'Checkbox'},
    {consentType: 'free', consent: false, consentMode: 'Checkbox'},
  ]);
});
