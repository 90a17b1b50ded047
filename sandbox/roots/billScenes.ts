// The sample scenes that both editions of bill payment have.
import {amountEntryOf} from '@/bbps/common/biller/fetchedBill';
import type {MyBillItem} from '@/bbps/common/landing/billCardTexts';
import {navigationRef} from '@/currentaccount/navigationRef';
import {billOf, dependentsOf} from '../bank/billers';
import {agents} from '../bank/replies/billAgents';
import {categoryResponseList} from '../bank/replies/billPayment';
import {picture} from '../bank/samplePictures';
import {answer} from '../host/answers';
import type {Way} from './scene';
import {until} from './until';

const bill = (code: string) => billOf(code) ?? [];

const [billers] = dependentsOf('DL') ?? [];

const inDays = (days: number) => String(Date.now() + days * 86_400_000);

const saved = (subCategory: string, buttonAction: string, more: MyBillItem): MyBillItem => ({
  subCategory,
  buttonAction,
  displayRef: 'K1024',
  iconUrl: picture(subCategory),
  customerMobileNo: '9876543210',
  ...more,
});

const bills = [
  saved('ELECTRICITY', 'FP', {isNewFlow: 1, biller: 'CITY', billAmount: 1250, billDueDate: inDays(9)}),
  saved('MOBILE POSTPAID', 'FP', {billAmount: 499, billDueDate: inDays(-2)}),
  saved('WATER', 'F', {isGarbageDueDate: true, paymentDate: inDays(-30)}),
  saved('DTH', 'P', {paymentDate: inDays(-3)}),
  saved('GAS', 'FPWDD', {}),
];

export const billScenes = {
  FetchBillComponent: {params: {fieldList: bill('CITY')}},
  'FetchBillComponent:several': {params: {fieldList: bill('GRID')}},
  EnterAmountComponent: {params: amountEntryOf(bill('TOPUP'))},
  SearchListViewComponent: {params: {dropdownData: billers, onGoBack: () => undefined}},
  VTMUtilityComponent: {},
  CarouselComponent: {params: {categoryResponseList}},
  VTMMyBillsComponent: {params: {bills}},
};

/** Returns a way and a scene for each agent in `about`. `naming` returns the host's answers that name an agent. */
export function rightsOf(
  who: string,
  screenName: string,
  about: (keyof typeof agents)[],
  naming: (msisdn: string) => Record<string, unknown>,
) {
  const sceneOf = (agent: keyof typeof agents) => ({
    async prepare() {
      // The app has begun with the usual agent, who is registered. So it first leaves this screen for the landing.
      await until(() => navigationRef.getRootState()?.routes[0].name !== 'BBPSOnboardingComponent');
      for (const [name, value] of Object.entries(naming(agents[agent].msisdn))) answer(name, value);
    },
  });
  const wayOf = (agent: keyof typeof agents): Way => ({screenName, answers: naming(agents[agent].msisdn)});
  const [first, ...others] = about;
  return {
    ways: Object.fromEntries(about.map(agent => [`${who}: ${agent}`, wayOf(agent)])),
    scenes: {
      BBPSOnboardingComponent: sceneOf(first),
      ...Object.fromEntries(
        others.map(agent => [`BBPSOnboardingComponent:${agent.split(' ').at(-1)}`, sceneOf(agent)]),
      ),
    },
  };
}
