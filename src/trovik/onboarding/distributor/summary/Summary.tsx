import {Screen} from '@/shared/ui/Screen';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {AppDialog} from '@/trovik/onboarding/common/summary/AppDialog';
import {SummaryCard} from '@/trovik/onboarding/common/summary/SummaryCard';
import {SummaryDocuments} from '@/trovik/onboarding/common/summary/SummaryDocuments';
import {SummaryRows} from '@/trovik/onboarding/common/summary/SummaryRows';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {depositRows, nomineeRows, officeRows, profileRows, settlementRows} from './summaryRows';
import {useSummary} from './useSummary';

export function Summary() {
  const {sections, hasDeposit, edit, isAsking, proceed, stopAsking, goBack, confirm} = useSummary();
  return (
    <Screen ground="cards" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <SummaryCard
        title={text.PROFILE_DETAILS}
        head={<Portrait photo={sections.profile?.photo} size={88} />}
        onEdit={() => edit('profile')}
      >
        <SummaryRows rows={profileRows} data={sections.profile} />
      </SummaryCard>
      <SummaryCard title={text.DISTRIBUTOR_OFFICE_DETAILS} onEdit={() => edit('office')}>
        <SummaryRows rows={officeRows} data={sections.office} />
      </SummaryCard>
      <SummaryCard title={text.NOMINEE_DETAILS} onEdit={() => edit('nominee')}>
        <SummaryRows rows={nomineeRows} data={sections.nominee} />
      </SummaryCard>
      <SummaryCard title={text.SETTLEMENT_ACCOUNT_DETAILS} onEdit={() => edit('settlement')}>
        <SummaryRows rows={settlementRows} data={sections.settlement} />
      </SummaryCard>
      {hasDeposit && (
        <SummaryCard title={text.SECURITY_DEPOSIT_DETAILS} onEdit={() => edit('security')}>
          <SummaryRows rows={depositRows} data={sections.security} />
        </SummaryCard>
      )}
      <SummaryCard title={text.TITLE_DOCUMENTS_UPLOADED} onEdit={() => edit('document')}>
        <SummaryDocuments documents={sections.document} />
      </SummaryCard>
      {isAsking && (
        <AppDialog
          message={text.SUMMARY_CONFIRMATION_MESSAGE}
          leftBtn={text.TAKE_ME_BACK}
          rightBtn={text.I_HAVE_REVIEWED}
          onClose={stopAsking}
          onLeftBtnClick={goBack}
          onRightBtnClick={confirm}
        />
      )}
    </Screen>
  );
}
