import {Screen} from '../../../shared/ui/Screen';
import {openRoute} from '../../core/navigation/openRoute';
import {useAppState} from '../../core/state/store';
import {SummaryCard} from '../../onboarding/common/summary/SummaryCard';
import {SummaryRows} from '../../onboarding/common/summary/SummaryRows';
import {useSummary} from '../../onboarding/common/summary/useSummary';
import {AppButton} from '../../onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '../../texts/OnboardingConst';
import {getShopDetails} from './summaryRequests';
import {shopEditRows} from './summaryRows';

const fromHere = {fromScreen: 'ShopEditSummary'};

/** The address as it was sent. */
export function ShopEditSummary() {
  const {actorName} = useSummary(getShopDetails).sections;
  const address = useAppState('shopDetailsData');
  return (
    <Screen
      ground="cards"
      footer={
        <AppButton title={text.PROCEED} onPress={() => openRoute('ShopEditFatcaDeclaration', fromHere)} />
      }
    >
      <SummaryCard
        title={text.TITLE_SHOP_DETAILS}
        onEdit={() => openRoute('ShopEditAddressDetails', fromHere)}
      >
        <SummaryRows rows={shopEditRows} data={{...address, actorName}} />
      </SummaryCard>
    </Screen>
  );
}
