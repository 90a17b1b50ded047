// What "back" means on a screen, for the header's arrow and the phone's back key alike.
import {CommonActions} from '@react-navigation/native';
import {refreshNativeHeaders} from '../session';
import {dispatch, store} from '../state/store';
import type {Destination, RouteName, ScreenProps} from './routeTypes';

const among = (...names: RouteName[]) => {
  const known = new Set(names);
  return ({route}: ScreenProps) => known.has(route.name);
};

const distributorSteps = among(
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
const rekycSteps = among(
  'RetailerRekycShopDetail',
  'RetRekycFatcaDeclaration',
  'RetailerRekycAuthentications',
  'RetTrovikAuthentication',
  'RetDueDiligenceOfBC',
  'RetCongratulation',
  'RetailerRekycSummary',
);
const retailerSteps = among(
  'retailerdetails',
  'PanGstRetailerDetails',
  'DistributerProfile',
  'RetShopDetails',
  'OldShopDetails',
  'DistributerProfileSummary',
  'RetailerAuthentication',
  'AjentAuthentication',
);
const fseSteps = among('FseProfileDetails', 'DistributorOfficeDetails', 'FseSummary', 'FseAuthentication');

const warnOfExit = () => dispatch.showWarningPopup(true);
const open =
  <Name extends RouteName>(...[name, params]: Destination<Name>) =>
  ({navigation}: ScreenProps) =>
    navigation.dispatch(CommonActions.navigate(name, params, {pop: true}));

/** The registration of a field sales executive ends here: requests go out as field staff again. */
const leaveFseRegistration = () => void refreshNativeHeaders({apptype: 'PRM'});

/** Under the tabs; any other screen there goes back by one. */
const tabRules: Partial<Record<RouteName, (screen: ScreenProps) => void>> = {
  // The steps of a visit come first.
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

/** Over the tabs and before the sign-in. The first rule that fits decides. */
const rules: [fits: (screen: ScreenProps) => boolean, goBack: (screen: ScreenProps) => unknown][] = [
  [among('OnBoardingSuccess', 'distributerlocation'), warnOfExit],
  [distributorSteps, () => dispatch.showDistWarningPopup(true)],
  [rekycSteps, open('RetailerRekycDashboard', {fromScreen: 'RetailerRekycShopDetail'})],
  [retailerSteps, screen => open('RetailerOnboardingDashboard', {fromScreen: screen.route.name})(screen)],
  [among('RetailerOnboardingDashboard'), open('sendotp', {fromScreen: 'RetailerOnboardingDashboard'})],
  [
    ({route}) => route.name === 'sendotp' || store.getState().navFrom === 'MER_OBA',
    ({navigation}) => {
      navigation.popToTop();
      dispatch.setNavFrom('');
    },
  ],
  [among('distributorOnb', 'distributorRekyc', 'RetailerRekycDashboard'), warnOfExit],
  [
    among('Congratulations', 'ShopEditAddressDetails', 'ShopEditCongratulation'),
    open('Dashboard', {fromScreen: 'Congratulations'}),
  ],
  [
    among('FseOnboardingSuccess'),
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
