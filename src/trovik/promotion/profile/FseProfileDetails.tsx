import {Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {SelectField} from '@/shared/ui/SelectField';
import {COLORS} from '@/trovik/core/look/colors';
import {nameValidation} from '@/trovik/core/validators';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {type SummaryRow, SummaryRows} from '@/trovik/onboarding/common/summary/SummaryRows';
import {EventConst} from '@/trovik/texts/EventConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {type ApplicantDetails, applicantCells as cell, useApplicantDetails} from '../applicantDetails';
import {FseField, type FseFieldSpec} from '../widgets/FseField';
import {useFseProfile} from './useFseProfile';

const rows: SummaryRow<ApplicantDetails>[] = [
  [cell.aadhaar, cell.name],
  [cell.birth, cell.gender],
  [cell.ownNumber, cell.distributorNumber],
  [cell.address],
];

const careOf: FseFieldSpec<'careOf'> = {
  name: 'careOf',
  title: 'Care of',
  placeholder: "Father's Name",
  maxLength: 90,
  filter: nameValidation,
  typing: {event: EventConst.CLICK_FSE_CAREOF_INPUT_FIELD, after: 1},
};

/** The first step: what the bank knows of the applicant, and fields for the two details that it doesn't know yet. */
export function FseProfileDetails() {
  const {form, profile, languages, chosen, chooseLanguage, onProceedClick} = useFseProfile();
  const applicant = useApplicantDetails(profile);
  return (
    <Screen ground="card" footer={<MyButtonPaper title={OnboardingConst.PROCEED} onPress={onProceedClick} />}>
      <Row justify="center">
        <Portrait photo={applicant.photo} size={100} />
      </Row>
      <SummaryRows rows={rows} data={applicant} />
      <FseField form={form} {...careOf} />
      <SelectField
        label="Language"
        required
        placeholder={OnboardingConst.SELECT}
        options={languages.map(value => ({value, label: value.language}))}
        emptyText={OnboardingConst.NO_DATA_FOUND}
        look={{line: COLORS.gray84, size: 18, weight: 'bold'}}
        value={chosen}
        onChange={chooseLanguage}
      />
    </Screen>
  );
}
