import {fetchNativeHeaders, setNativeHeaders} from '../session';
import {type FieldAppState, initialState} from '../state/state';
import {dispatch, store} from '../state/store';
import {onBackBtnHandler} from './onBackBtnHandler';
import type {ScreenProps} from './routeTypes';

async function pressBack(name: string, params?: object) {
  const went: unknown[] = [];
  const navigation = {
    dispatch: ({payload}: {payload: {name: string; params?: object}}) =>
      went.push([payload.name, payload.params]),
    popToTop: () => went.push('top'),
    goBack: () => went.push('back'),
  };
  await onBackBtnHandler({route: {name, params}, navigation} as unknown as ScreenProps);
  return went;
}

beforeEach(() => {
  dispatch.setNavFrom('');
  dispatch.showKpiCalender(false);
  dispatch.saveKpiFilterResponse(initialState.kpiFilterResponse);
});

test.each<[string, params: object | undefined, unknown[]]>([
  ['RetShopDetails', undefined, [['RetailerOnboardingDashboard', {fromScreen: 'RetShopDetails'}]]],
  ['RetailerRekycSummary', undefined, [['RetailerRekycDashboard', {fromScreen: 'RetailerRekycShopDetail'}]]],
  ['sendotp', undefined, ['top']],
  ['Congratulations', undefined, [['Dashboard', {fromScreen: 'Congratulations'}]]],
  ['FseOnboardingSuccess', undefined, ['top']],
  ['KpiDashboard', {screenName: 'KpiSearchResult'}, [['KpiDashboard', {screenName: 'KpiDashboard'}]]],
  ['Help', undefined, ['back']],
])('back on %s', async (route, params, went) => {
  expect(await pressBack(route, params)).toEqual(went);
});

test.each<[string, keyof FieldAppState]>([
  ['OnBoardingSuccess', 'warningPopup'],
  ['RetailerRekycDashboard', 'warningPopup'],
  ['Summary', 'distWarningPopup'],
])('back on %s only warns', async (route, warning) => {
  expect(await pressBack(route)).toEqual([]);
  expect(store.getState()[warning]).toBe(true);
});

test('after the merchant onboarding in the host, the next back leads to the first screen', async () => {
  dispatch.setNavFrom('MER_OBA');
  expect(await pressBack('KpiDashboard', {screenName: 'KpiSearchResult'})).toEqual(['top']);
  expect(await pressBack('Help')).toEqual(['back']);
});

test('back first closes the KPI calendar', async () => {
  dispatch.showKpiCalender(true);
  expect(await pressBack('KpiDashboard')).toEqual([]);
  expect(await pressBack('KpiDashboard')).toEqual(['back']);
});

test('after the registration of a field sales executive is left, requests name the user as field staff', async () => {
  setNativeHeaders({apptype: 'PRM_FSE', channel: 'PAPP'});
  expect(await pressBack('FseSummary')).toEqual(['back']);
  expect(fetchNativeHeaders()).toMatchObject({apptype: 'PRM', channel: 'PAPP'});
});
