import {Divider, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {ListPicker} from '../ListPicker';
import {type CustomerDetail, orNA, permanentAddress} from './customerDetail';
import {type DetailRow, DetailRows} from './DetailRows';
import {useBusinessProfile} from './useBusinessProfile';

const identityRows = (maskedNumber: string, detail?: CustomerDetail): DetailRow[] => [
  [text.RET_PROFILE_YOUR_AADHAR_NUMBER, detail && orNA(maskedNumber)],
  [text.RET_PROFILE_FULL_NAME, detail && orNA(detail.custFullName)],
  [text.RET_PROFILE_DOB, detail && orNA(detail.custDob)],
  ['Care of', detail && orNA(detail.careOf)],
  [text.RET_PROFILE_GENDER, detail && orNA(detail.gender)],
  [text.RET_PROFILE_FULL_ADDRESS, detail && permanentAddress(detail)],
];

/** The identity that the Aadhaar check returned, and questions about the retailer's business. */
export function DistributerProfile() {
  const {detail, maskedNumber, lists, chosen, choose, proceed} = useBusinessProfile();
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <Row justify="center">
        <Portrait photo={detail?.photo} size={80} />
      </Row>
      <DetailRows rows={identityRows(maskedNumber, detail)} />
      <Divider />
      <ListPicker
        label={text.RET_LANGUAGE}
        entries={lists.language ?? []}
        textOf={entry => entry.language}
        chosen={chosen.language}
        onChoose={language => choose({language})}
      />
      <ListPicker
        label={text.RET_NATURE_OF_BUSSINESS}
        entries={lists.natureOfBusiness ?? []}
        textOf={entry => entry.natureOfBusiness}
        chosen={chosen.natureOfBusiness}
        onChoose={natureOfBusiness => choose({natureOfBusiness})}
      />
      <ListPicker
        label={text.RET_TENURE_OF_SHOP}
        entries={lists.tentureOfBusiness ?? []}
        textOf={entry => entry.tentureOfBusiness}
        chosen={chosen.tentureOfBusiness}
        onChoose={tentureOfBusiness => choose({tentureOfBusiness})}
      />
    </Screen>
  );
}
