import {Screen} from '@/shared/ui/Screen';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {useFreshData} from '@/trovik/onboarding/common/steps/useFreshData';
import {SummaryCard} from '@/trovik/onboarding/common/summary/SummaryCard';
import {SummaryRows} from '@/trovik/onboarding/common/summary/SummaryRows';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {getShopDetails} from './summaryRequests';
import {shopEditRows} from './summaryRows';

const fromHere = {fromScreen: 'ShopEditSummary'};

/** Shows the address as it was sent. */
export function ShopEditSummary() {
  const {actorName} = useFreshData(getShopDetails).data;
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
