import {DynamicTnc} from '../consents/DynamicTnc';
import {ErrorLines} from '../widgets/ErrorLines';
import type {StepFoot} from './useStepFoot';

export const ConsentBlock = ({foot: {consents, answers, answer, code, consentError}}: {foot: StepFoot}) => (
  <>
    <DynamicTnc consentDatas={consents} answers={answers} onChange={answer} />
    {consentError !== undefined && <ErrorLines code={code} message={consentError} />}
  </>
);

export const RequestError = ({foot: {code, requestError}}: {foot: StepFoot}) =>
  requestError !== undefined && <ErrorLines code={code} message={requestError} align="center" />;
