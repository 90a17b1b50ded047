/*
 * Lays out the nominee step: the choice between "Yes" and "No", below it either the nominee's
 * fields or the declarations for going without one, and the Proceed button. State and actions come
 * from useNomineeDetails, so nothing is decided here.
 */
import {Choice} from '@/shared/ui/Choice';
import {Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {StepConsentList} from '../common/consents/StepConsentList';
import {Cont} from '../common/tables/Cont';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {NomineeFields} from './NomineeFields';
import {useNomineeDetails} from './useNomineeDetails';

export function NomineeDetails() {
  // nominates picks the one branch that is rendered, so a failure shown in the other branch
  // disappears with it.
  const {nominates, nominee, declarations, isBusy, answer, proceed} = useNomineeDetails();
  return (
    <CardContainer footer={<ProceedButton disabled={isBusy} onPress={proceed} />}>
      <Row gap={24} wrap>
        <Heading fill>{Cont.CHOOSE_NOMINATION}</Heading>
        <Choice kind="radio" label={Cont.NOMINEE_YES} checked={nominates} onPress={() => answer(true)} />
        <Choice kind="radio" label={Cont.NOMINEE_NO} checked={!nominates} onPress={() => answer(false)} />
      </Row>
      {nominates ? (
        <NomineeFields nominee={nominee} />
      ) : (
        <>
          <Txt>{Cont.NOMINEE_HEADING1}</Txt>
          <StepConsentList consents={declarations.consents} />
        </>
      )}
    </CardContainer>
  );
}
