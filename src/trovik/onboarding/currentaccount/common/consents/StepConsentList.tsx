import {Column} from '@/shared/ui/layout';
import {ErrorLines} from '../widgets/ErrorLines';
import {DynamicTnc} from './DynamicTnc';
import type {StepConsents} from './useConsentAnswers';

/** A step's consents, and below them the error message. */
export const StepConsentList = ({consents: {list, answers, change, error, code}}: {consents: StepConsents}) =>
  (list.length > 0 || error !== undefined) && (
    <Column gap={4}>
      <DynamicTnc consentDatas={list} answers={answers} onChange={change} />
      {error !== undefined && <ErrorLines code={code} message={error} />}
    </Column>
  );
