// The sample scenes that both editions of bill payment have.
import {amountEntryOf} from '../../src/bbps/common/billerForm/billActions';
import {billOf, dependentsOf} from '../bank/billers';

const bill = (code: string) => billOf(code) ?? [];

const [billers] = dependentsOf('DL') ?? [];

export const billScenes = {
  FetchBillComponent: {params: {fieldList: bill('CITY')}},
  'FetchBillComponent:several': {params: {fieldList: bill('GRID')}},
  EnterAmountComponent: {params: amountEntryOf(bill('TOPUP'))},
  SearchListViewComponent: {params: {dropdownData: billers, onGoBack: () => undefined}},
  VTMUtilityComponent: {},
  CarouselComponent: {},
  VTMMyBillsComponent: {},
  BBPSOnboardingComponent: {},
};
