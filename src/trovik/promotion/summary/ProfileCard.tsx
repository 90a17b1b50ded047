import {useAppState} from '@/trovik/core/state/store';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {SummaryCard} from '@/trovik/onboarding/common/summary/SummaryCard';
import {type SummaryRow, SummaryRows} from '@/trovik/onboarding/common/summary/SummaryRows';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {type ApplicantDetails, applicantCells as cell, useApplicantDetails} from '../applicantDetails';

const rows: SummaryRow<ApplicantDetails & {language: string; careOf: string}>[] = [
  [cell.aadhaar, ['Language', 'language']],
  [cell.name, ['Care of', 'careOf']],
  [cell.birth, cell.gender],
  [cell.ownNumber, cell.distributorNumber],
  [cell.address],
];

export function ProfileCard() {
  const applicant = useApplicantDetails(useAppState('fseProfileDetails'));
  const language = useAppState('selectedLanguage');
  const careOf = useAppState('fatherName');
  return (
    <SummaryCard
      title={OnboardingConst.PROFILE_DETAILS}
      head={<Portrait photo={applicant.photo} size={100} />}
    >
      <SummaryRows rows={rows} data={{...applicant, language, careOf}} />
    </SummaryCard>
  );
}
