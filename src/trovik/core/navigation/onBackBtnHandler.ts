// What "back" does on each screen, for both the header's arrow and the phone's back key.
import {CommonActions} from '@react-navigation/native';
import {refreshNativeHeaders} from '../session';
import {dispatch, store} from '../state/store';
import type {Destination, RouteName, ScreenProps} from './routeTypes';

const isOneOf = (...names: RouteName[]) => {
  const known = new Set(names);
  return ({route}: ScreenProps) => known.has(route.name);
};

const distributorSteps = isOneOf(
  'POIDetails',
  'AadharKUA',
  'distributorNomineeDetails',
  'profileDetails',
  'TrovikAuthentication',
  'SettlementAccountDetails',
  'SecurityDeposit',
  'DocumentUpload',
  'DueDiligenceOfBC',
  'FatcaDeclaration',
  'DistributorAuthentication',
  'Summary',
  'DistributorOfficeLocation',
);
const rekycSteps = isOneOf(
  'RetailerRekycShopDetail',
  'RetRekycFatcaDeclaration',
  'RetailerRekycAuthentications',
  'RetTrovikAuthentication',
  'RetDueDiligenceOfBC',
  'RetCongratulation',
  'RetailerRekycSummary',
);
const retailerSteps = isOneOf(
  'retailerdetails',
  'PanGstRetailerDetails',
  'DistributerProfile',
  'RetShopDetails',
  'OldShopDetails',
  'DistributerProfileSummary',
  'RetailerAuthentication',
  'AjentAuthentication',
);
const fseSteps = isOneOf('FseProfileDetails', 'DistributorOfficeDetails', 'FseSummary', 'FseAuthentication');

const warnOfExit = () => dispatch.showWarningPopup(true);
const open =
  <Name extends RouteName>(...[name, params]: Destination<Name>) =>
  ({navigation}: ScreenProps) =>
    navigation.dispatch(CommonActions.navigate(name, params, {pop: true}));

/** Ends the registration of a field sales executive: later requests name the user as field staff again. */
const leaveFseRegistration = () => void refreshNativeHeaders({apptype: 'PRM'});

/** For screens inside the tabs. Without a rule, "back" leads to the screen before. */
const tabRules: Partial<Record<RouteName, (screen: ScreenProps) => void>> = {
  // Goes back through the visit's steps first.
  MerchantDetails: ({route, navigation}) => {
    const {step = 1} = (route.params ?? {}) as {step?: number};
    if (step > 1) navigation.setParams({step: step - 1});
    else navigation.goBack();
  },
  MyActivity: open('Dashboard'),
  ListWithOutlets: open('MapWithOutlets', {isFromListScreen: true, isBackButtonClickedOnListScreen: true}),
};

export function handleBackBtnClick(screen: ScreenProps): void {
  const goBack = tabRules[screen.route.name] ?? (({navigation}) => navigation.goBack());
  goBack(screen);
}

/** For screens that cover the tabs, and before the sign-in. The first rule that fits decides. */
const rules: [fits: (screen: ScreenProps) => boolean, goBack: (screen: ScreenProps) => unknown][] = [
  [isOneOf('OnBoardingSuccess', 'distributerlocation'), warnOfExit],
  [distributorSteps, () => dispatch.showDistWarningPopup(true)],
  [rekycSteps, open('RetailerRekycDashboard', {fromScreen: 'RetailerRekycShopDetail'})],
  [retailerSteps, screen => open('RetailerOnboardingDashboard', {fromScreen: screen.route.name})(screen)],
  [isOneOf('RetailerOnboardingDashboard'), open('sendotp', {fromScreen: 'RetailerOnboardingDashboard'})],
  [
    ({route}) => route.name === 'sendotp' || store.getState().navFrom === 'MER_OBA',
    ({navigation}) => {
      navigation.popToTop();
      dispatch.setNavFrom('');
    },
  ],
  [isOneOf('distributorOnb', 'distributorRekyc', 'RetailerRekycDashboard'), warnOfExit],
  [
    isOneOf('Congratulations', 'ShopEditAddressDetails', 'ShopEditCongratulation'),
    open('Dashboard', {fromScreen: 'Congratulations'}),
  ],
  [
    isOneOf('FseOnboardingSuccess'),
    ({navigation}) => {
      leaveFseRegistration();
      navigation.popToTop();
    },
  ],
  [
    fseSteps,
    ({navigation}) => {
      leaveFseRegistration();
      navigation.goBack();
    },
  ],
  [
    ({route}) =>
      ['KpiSearchResult', 'KpiCalendarSearResult'].includes(
        (route.params as {screenName?: string} | undefined)?.screenName ?? '',
      ),
    screen => {
      const context = store.getState().kpiFilterResponse;
      if (context.kpiUserInfo !== undefined) {
        dispatch.saveKpiFilterResponse({...context, screenName: 'KpiDashboard', kpiUserInfo: null});
      }
      open('KpiDashboard', {screenName: 'KpiDashboard'})(screen);
    },
  ],
  [
    ({route}) => route.name === 'KpiDashboard' && store.getState().fetchKpiCalendar,
    () => dispatch.showKpiCalender(false),
  ],
  [() => true, handleBackBtnClick],
];

export async function onBackBtnHandler(screen: ScreenProps): Promise<void> {
  const [, goBack] = rules.find(([fits]) => fits(screen)) ?? [];
  await goBack?.(screen);
}
