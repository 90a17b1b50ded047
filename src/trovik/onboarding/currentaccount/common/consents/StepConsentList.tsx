import {Column} from '@/shared/ui/layout';
import {ErrorLines} from '../widgets/ErrorLines';
import {DynamicTnc} from './DynamicTnc';
import type {StepConsents} from './useConsentAnswers';

/** A step's consents, and beneath them what is wrong. */
export const StepConsentList = ({
  consents: {list, answers, change, error, code},
}: {
  consents: StepConsents;
}) => (
  <Column gap={4}>
    <DynamicTnc consentDatas={list} answers={answers} onChange={change} />
    {error !== undefined && <ErrorLines code={code} message={error} />}
  </Column>
);
