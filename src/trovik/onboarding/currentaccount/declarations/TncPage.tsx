import {ScrollToEdge} from '../../../../shared/ui/ScrollToEdge';
import {CardContainer} from '../../common/widgets/CardContainer';
import {DynamicTnc} from '../consents/DynamicTnc';
import {useDeadBackKey} from '../steps/useDeadBackKey';
import {Cont} from '../tables/Cont';
import {ErrorLines} from '../widgets/ErrorLines';
import {OKCancelPopUp} from '../widgets/OKCancelPopUp';
import {ProceedButton} from '../widgets/ProceedButton';
import {linkedText} from './linkedText';
import {useDeclarations} from './useDeclarations';

/** The customer's final consents and declarations. */
export function TncPage() {
  useDeadBackKey();
  const {list, answers, change, failure, isBusy, onProceedClickHandler, question} = useDeclarations();
  return (
    <CardContainer>
      <DynamicTnc
        consentDatas={list}
        answers={answers}
        onChange={change}
        textOf={linkedText}
        errorOf={({errFlag, consentError}) => (errFlag ? consentError : undefined)}
      />
      {/* Ahead of the reason, which by itself would push the button out of sight. */}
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
