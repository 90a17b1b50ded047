import {act, renderHook} from '@testing-library/react-native';
import {resetTrovik} from '~sandbox/roots/trovik';
import {popup} from '~sandbox/testing/shown';
import {type ConsentItem, type ConsentKind, isNotAccepted} from './consents';
import {type ConsentRules, useConsents} from './useConsents';

beforeEach(resetTrovik);

const ALL = 'Agree with all the above';
const row = (consentType: ConsentKind, consentDescription = '') => ({
  consentId: '1',
  consentType,
  consentDescription,
});

const served = [
  {consentType: 'B', consentDescription: [row('checkbox')]},
  {consentType: 'A', consentDescription: [row('radioBtn'), row('checkbox', ALL)]},
];

async function open(rules: Partial<ConsentRules>) {
  const written: ConsentItem[][] = [];
  const {result} = renderHook(() =>
    useConsents({
      read: async () => served,
      groups: ['A', 'B'],
      numberedKinds: [],
      checks: [
        [({consentValue}) => consentValue === undefined, 'Answer.'],
        [isNotAccepted, 'Accept.'],
      ],
      write: async rows => written.push(rows) > 0,
      ...rules,
    }),
  );
  await act(() => result.current.load());
  return {result, written};
}

test.each<[ConsentKind[], string[]]>([
  [['checkbox'], ['radioBtn', 'A_1', 'B_0']],
  [['radioBtn'], ['A_0', 'checkbox', 'checkbox']],
  [
    ['checkbox', 'radioBtn'],
    ['A_0', 'A_1', 'B_0'],
  ],
])('the types %j are numbered per group, at a second save too', async (numberedKinds, types) => {
  const {result, written} = await open({numberedKinds});
  await result.current.save();
  await result.current.save();
  expect(written.map(rows => rows.map(({consentType}) => consentType))).toEqual([types, types]);
});

test.each<[string, Partial<ConsentRules>, boolean, string | undefined]>([
  ['answers only itself', {groups: ['A']}, true, 'Answer.'],
  ['accepts its group', {groups: ['A'], answersAll: ALL}, true, undefined],
  ['declines its group', {groups: ['A'], answersAll: ALL}, false, 'Accept.'],
  ['answers no other group, whose check comes first', {answersAll: ALL}, false, 'Answer.'],
  ['accepts no group that has not arrived', {groups: ['A', 'C'], answersAll: ALL}, true, 'Answer.'],
])('the last row %s', async (_, rules, answer, told) => {
  const {result} = await open(rules);
  act(() => result.current.answer('A', answer, 1));
  expect([result.current.passes(), popup()?.message2]).toEqual([!told, told]);
});
