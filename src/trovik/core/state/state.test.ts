import {AppReducer, actions, type FieldAppState, initialState, sessionEnded} from './state';

test('every action replaces the whole value of its own key', () => {
  const changed = Object.values(actions).map(create => {
    const value = {};
    const next = AppReducer(initialState, create(value as never));
    return Object.keys(next).filter(key => next[key as keyof FieldAppState] === value);
  });
  expect(changed.every(keys => keys.length === 1)).toBe(true);
  expect(new Set(changed.flat()).size).toBe(Object.keys(actions).length);
});

test('an unknown action changes nothing', () => {
  expect(AppReducer(initialState, {type: 'WARNING_MESSAGE_POPUP', payload: true})).toBe(initialState);
});

test("the end of a session deletes all data of the user and customers, but keeps the tester's choice", () => {
  const used = {...initialState, aadharNum: '234123412346', caAppId: 'CA1', toggleLoader: true};
  expect(AppReducer({...used, getEnvType: 'uat'}, sessionEnded)).toEqual({
    ...initialState,
    getEnvType: 'uat',
    appFlow: 'AUTHENTICATION',
  });
});
