/*
 * Draws the step in which the agent chooses between an individual's and a sole proprietor's
 * account and, for the latter, has two business documents verified. It holds no state of its own:
 * useBusinessDocument supplies the values, and the presses go back to its handlers. The document
 * sections, and the reason list once a reason is asked for, appear only for a sole proprietor,
 * while the consents and popups can appear for both. A popup that ends the opening leads to the
 * first screen, and another one just closes.
 */
import {Choice} from '@/shared/ui/Choice';
import {Column, Row} from '@/shared/ui/layout';
import {Heading} from '@/shared/ui/Txt';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {StepConsentList} from '../common/consents/StepConsentList';
import {PickList} from '../common/details/PickList';
import {toFirstScreen} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {OkPopup} from '../common/widgets/OkPopup';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {DocumentSection} from './DocumentSection';
import {useBusinessDocument} from './useBusinessDocument';

export function BusinessDocument() {
  const step = useBusinessDocument();
  const {isSoleProp, isExhausted, pair, lists, reason, popup} = step;
  // Both sections get the same props and differ only in `index`. Exhaustion disables them together
  // with the sole proprietor button, whereas the individual button locks once both documents are
  // verified.
  const section = {pair, types: lists.types, disabled: isExhausted, onVerify: step.onDocVerifyBtnPress};
  return (
    <CardContainer footer={<ProceedButton disabled={step.isBusy} onPress={step.onProceedClickHandler} />}>
      <Column gap={0}>
        <Heading>{Cont.onbJourneyOption}</Heading>
        <Row wrap gap={0} justify="space-between">
          <Choice
            kind="radio"
            label={Cont.individualOption}
            checked={!isSoleProp}
            disabled={pair.areVerified}
            onPress={() => step.onOnbOptionChoose(Cont.individual)}
          />
          <Choice
            kind="radio"
            label={Cont.solePropOption}
            checked={isSoleProp}
            disabled={isExhausted}
            onPress={() => step.onOnbOptionChoose(Cont.soleProp)}
          />
        </Row>
      </Column>
      {isSoleProp && (
        <Column gap={24}>
          <DocumentSection {...section} index={0} />
          <DocumentSection {...section} index={1} />
          {reason && (
            <PickList
              label={Cont.REASON_FOR_ADDRESS_MISMATCH}
              blank={Cont.SELECT_REASON_FROM_DROPDOWN}
              required
              choices={lists.reasons}
              value={reason.chosen}
              error={reason.error}
              disabled={isExhausted}
              onChange={step.chooseReason}
            />
          )}
        </Column>
      )}
      <StepConsentList consents={step.foot.consents} />
      {popup?.endsOpening && <OkPopup msg2={popup.message} btnText={Cont.HOME_BTN} onPress={toFirstScreen} />}
      {popup && !popup.endsOpening && <OkPopup msg2={popup.message} onPress={step.closePopup} />}
    </CardContainer>
  );
}
