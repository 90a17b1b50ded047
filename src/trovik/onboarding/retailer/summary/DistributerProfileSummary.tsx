import {useTitle} from '@/shared/hooks/useTitle';
import {Divider, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {DetailRows} from '../profile/DetailRows';
import {businessRows, personRows} from './summaryRows';
import {useProfileSummary} from './useProfileSummary';

/** The application as the bank has it, to be checked with the retailer before the authentications. */
export function DistributerProfileSummary() {
  const {detail, slabs, hasForm60, proceed} = useProfileSummary();
  useTitle(hasForm60 ? 'Form 60 and Summary' : undefined);
  return (
    <Screen ground="card" footer={<AppButton title={OnboardingConst.PROCEED} onPress={proceed} />}>
      <Row justify="center">
        <Portrait photo={detail?.photo} size={80} />
      </Row>
      <DetailRows rows={personRows(detail, slabs)} />
      <Divider />
      <DetailRows rows={businessRows(detail)} />
    </Screen>
  );
}
