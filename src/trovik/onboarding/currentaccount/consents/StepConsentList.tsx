import {Column} from '../../../../shared/ui/layout';
import {ErrorLines} from '../widgets/ErrorLines';
import type {Answers} from './answers';
import {DynamicTnc} from './DynamicTnc';
import type {StepConsents} from './useConsentAnswers';

interface Props {
  consents: StepConsents;
  /** The step's one code, which stands above each of its messages. */
  code: string | undefined;
  onChange: (answers: Answers) => void;
}

/** A step's consents, and beneath them what is wrong. */
export const StepConsentList = ({consents: {list, answers, error}, code, onChange}: Props) => (
  <Column gap={4}>
    <DynamicTnc consentDatas={list} answers={answers} onChange={onChange} />
    {error !== undefined && <ErrorLines code={code} message={error} />}
  </Column>
);
