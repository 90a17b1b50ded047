import {ButtonRow} from '@/shared/ui/Button';
import {Detail} from '@/shared/ui/Detail';
import {Screen} from '@/shared/ui/Screen';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {isEmpty} from '@/trovik/core/validators';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {AppDialog} from '@/trovik/onboarding/common/summary/AppDialog';
import {SummaryCard} from '@/trovik/onboarding/common/summary/SummaryCard';
import {SummaryDocuments} from '@/trovik/onboarding/common/summary/SummaryDocuments';
import {SummaryRows} from '@/trovik/onboarding/common/summary/SummaryRows';
import {useReview} from '@/trovik/onboarding/common/summary/useReview';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {showWhereToEdit} from '../showWhereToEdit';
import {getSummaryDetails, submitReview} from './summaryRequests';
import {profileRows, shopRows} from './summaryRows';

const fromHere = {fromScreen: 'RetailerRekycSummary'};

export function RekycSummary() {
  const {sections, proceed, isAsking, stopAsking, confirm} = useReview({
    read: getSummaryDetails,
    submit: submitReview,
    onSubmitted: () => openRoute('RetRekycFatcaDeclaration', fromHere),
  });
  const {profileDetails, shopDetails, legalEntity, documents} = sections;
  const photo = isEmpty(profileDetails?.photo) ? undefined : profileDetails?.photo;
  return (
    <Screen
      ground="cards"
      footer={
        <ButtonRow>
          <AppButton title={text.EDIT_APPLICATION} onPress={showWhereToEdit} />
          <AppButton title={text.PROCEED} onPress={proceed} />
        </ButtonRow>
      }
    >
      <SummaryCard title={text.PROFILE_DETAILS} head={<Portrait photo={photo} size={88} />}>
        <SummaryRows rows={profileRows} data={profileDetails} />
      </SummaryCard>
      <SummaryCard
        title={text.TITLE_SHOP_DETAILS}
        onEdit={() => openRoute('RetailerRekycShopDetail', fromHere)}
      >
        <SummaryRows rows={shopRows} data={shopDetails} />
      </SummaryCard>
      <SummaryCard title={text.TITLE_DOCUMENTS_UPLOADED}>
        <Detail label={text.LEGAL_ENTITY} value={legalEntity || '-'} />
        <SummaryDocuments documents={documents} />
      </SummaryCard>
      {isAsking && (
        <AppDialog
          message={text.SUMMARY_CONFIRMATION_MESSAGE}
          leftBtn={text.TAKE_ME_BACK}
          rightBtn={text.I_HAVE_REVIEWED}
          onClose={stopAsking}
          onLeftBtnClick={stopAsking}
          onRightBtnClick={confirm}
        />
      )}
    </Screen>
  );
}
