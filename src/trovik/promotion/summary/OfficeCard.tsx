import type {FseCircle} from '@/trovik/core/state/areas/promotion';
import {useAppState} from '@/trovik/core/state/store';
import {SummaryCard} from '@/trovik/onboarding/common/summary/SummaryCard';
import {type SummaryRow, SummaryRows} from '@/trovik/onboarding/common/summary/SummaryRows';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {useOfficeName} from '../applicantDetails';

type Office = FseCircle & Record<'name' | 'address' | 'landmark' | 'district' | 'pincode', string>;

const rows: SummaryRow<Office>[] = [
  [['Office name', 'name']],
  [['Office address', 'address']],
  [
    ['LandMark', 'landmark'],
    ['Pincode', 'pincode'],
  ],
  [
    ['City', 'city'],
    ['District', 'district'],
  ],
  [['State', 'state']],
];

export function OfficeCard({pincode}: {pincode: string}) {
  const name = useOfficeName();
  const address = useAppState('distributorOfficeAddress');
  const landmark = useAppState('distributorOfficeLandmark');
  const district = useAppState('distributorOfficeDistrict');
  const circle = useAppState('saveFseCircleDetails');
  return (
    <SummaryCard title={OnboardingConst.DISTRIBUTOR_OFFICE_DETAILS}>
      <SummaryRows rows={rows} data={{...circle, name, address, landmark, district, pincode}} />
    </SummaryCard>
  );
}
