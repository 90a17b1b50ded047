import {StyleSheet, View} from 'react-native';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {useAppState} from '@/trovik/core/state/store';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {useDeadBackKey} from '../common/steps/useDeadBackKey';
import {Cont} from '../common/tables/Cont';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {Accordion, Section} from './Accordion';
import {
  AccountChild,
  BasicChild,
  BusinessChild,
  BusinessDocumentChild,
  CorrAddressChild,
  DocumentChild,
  NominationChild,
} from './sections';
import {useReview} from './useReview';

export function ReviewScreen(props: ScreenProps<'ReviewScreen'>) {
  useDeadBackKey();
  const isSoleProp = useAppState('caOnbType') === Cont.soleProp;
  const {business, profile, documents, nominee, guardian, isBusy, onPressEdit, handleProceed} =
    useReview(props);
  return (
    <CardContainer>
      <Accordion>
        <Section title={Cont.APPLICATION_DETAILS}>
          <AccountChild />
        </Section>
        <Section title={Cont.DOCUMENTS_DETAILS}>
          <DocumentChild {...documents} />
        </Section>
        <Section title={Cont.BASIC_DETAILS}>
          <BasicChild profile={profile} onEdit={() => onPressEdit('EditBasicDetails')} />
        </Section>
        <Section title={Cont.CORR_ADD}>
          <CorrAddressChild profile={profile} onEdit={() => onPressEdit('EditCorrAddressDetails')} />
        </Section>
        {isSoleProp && (
          <Section title={Cont.Business_documents}>
            <BusinessDocumentChild />
          </Section>
        )}
        <Section title={Cont.BUSINESS_PROFILE}>
          <BusinessChild business={business} onEdit={() => onPressEdit('EditBusinessDeatils')} />
        </Section>
        <Section title={Cont.NOMINATION_DETAILS}>
          <NominationChild nominee={nominee} guardian={guardian} onEdit={() => onPressEdit()} />
        </Section>
      </Accordion>
      <View style={styles.proceed}>
        <ProceedButton disabled={isBusy} onPress={handleProceed} />
      </View>
    </CardContainer>
  );
}

// The button follows the last section. While all are closed, it stands at the bottom, as on the other steps.
const styles = StyleSheet.create({proceed: {marginTop: 'auto'}});
