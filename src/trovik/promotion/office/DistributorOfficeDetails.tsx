import {FieldError} from '@/shared/ui/FieldError';
import {Column} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Star, Txt} from '@/shared/ui/Txt';
import type {FseCircle} from '@/trovik/core/state/areas/promotion';
import {type SummaryRow, SummaryRows} from '@/trovik/onboarding/common/summary/SummaryRows';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {FseField} from '../widgets/FseField';
import {officeFields} from './officeFields';
import {useOfficeDetails} from './useOfficeDetails';

const placeRows: SummaryRow<FseCircle & {pincode: string}>[] = [
  [
    ['Pin code', 'pincode'],
    ['City', 'city'],
  ],
  [['State', 'state']],
];

/** The second step: the distributor's office. The bank will write to the executive at this address. */
export function DistributorOfficeDetails() {
  const {form, officeName, nameError, place, circle, onProceedClick} = useOfficeDetails();
  return (
    <Screen ground="card" footer={<MyButtonPaper title={OnboardingConst.PROCEED} onPress={onProceedClick} />}>
      <Column gap={0}>
        <Txt size={12} tone="muted">
          Office name
          <Star />
        </Txt>
        <Txt weight="medium">{officeName}</Txt>
        <FieldError text={nameError} />
      </Column>
      <FseField form={form} {...officeFields.address} />
      {!!place.address && <Txt tone="muted">{place.address}</Txt>}
      <FseField form={form} {...officeFields.landmark} />
      <FseField form={form} {...officeFields.district} />
      <SummaryRows rows={placeRows} data={{...circle, pincode: place.pincode}} />
    </Screen>
  );
}
