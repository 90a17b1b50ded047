import {ScrollToEdge} from '@/shared/ui/ScrollToEdge';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {DynamicTnc} from '../common/consents/DynamicTnc';
import {useDeadBackKey} from '../common/steps/useDeadBackKey';
import {Cont} from '../common/tables/Cont';
import {ErrorLines} from '../common/widgets/ErrorLines';
import {OKCancelPopUp} from '../common/widgets/OKCancelPopUp';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {linkedText} from './linkedText';
import {useTncPage} from './useTncPage';

/** The customer's final consents and declarations. */
export function TncPage() {
  useDeadBackKey();
  const {list, answers, change, failure, isBusy, onProceedClickHandler, question} = useTncPage();
  return (
    <CardContainer>
      <DynamicTnc
        consentDatas={list}
        answers={answers}
        onChange={change}
        textOf={linkedText}
        errorOf={({errFlag, consentError}) => (errFlag ? consentError : undefined)}
      />
      {/* Stands before the message. Otherwise the page would scroll to that, and the button below would be hidden. */}
      {failure && <ScrollToEdge key={failure.message} edge="bottom" />}
      <ErrorLines {...failure} align="center" />
      <ProceedButton disabled={isBusy} onPress={onProceedClickHandler} />
      {question && (
        <OKCancelPopUp
          msg1={Cont.PCP_Warning_Msg1}
          msg2={Cont.PCP_Warning_Msg2}
          firstBtnFn={question.onCancel}
          secondBtnFn={question.onConfirm}
        />
      )}
    </CardContainer>
  );
}
