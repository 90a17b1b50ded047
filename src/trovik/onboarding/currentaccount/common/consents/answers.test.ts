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

test.each<[Answers['checked'], Answers['radioSelect'], string | undefined]>([
  [{a: true, b: true}, {q: false}, undefined],
  [{a: false, b: true}, {q: true}, 'Tick a'],
  [{a: true, b: true, free: true}, {}, 'Answer q'],
  [{a: true}, {q: true}, Cont.CONSENT_ERR_MSG],
  [{b: true}, {}, Cont.CONSENT_ERR_MSG],
])('ticked %j and answered %j: %s', (checked, radioSelect, message) => {
  expect(validateConsentData(list, {checked, radioSelect})).toBe(message);
});

test('ticks are saved first, then answers, then the untouched boxes as refused', () => {
  const entries = consentPayload(
    list,
    {checked: {b: true, gone: true}, radioSelect: {q: false}},
    APPLICANTS.new,
  );

  expect(entries.map(({consentType, consent, consentMode}) => [consentType, consent, consentMode])).toEqual([
    ['b', true, 'Checkbox'],
    ['gone', true, 'Checkbox'],
    ['q', false, 'Radio Button'],
    ['a', false, 'Checkbox'],
    ['free', false, 'Checkbox'],
  ]);
});
