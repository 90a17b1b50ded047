import {StepConsentList} from '../consents/StepConsentList';
import type {StepConsents} from '../consents/useConsentAnswers';
import {ErrorLines} from '../widgets/ErrorLines';
import type {StepFoot} from './useStepFoot';

export const ConsentBlock = ({consents}: {consents: StepConsents}) =>
  consents.list.length > 0 && <StepConsentList consents={consents} />;

export const RequestError = ({foot: {code, requestError}}: {foot: StepFoot}) =>
  requestError !== undefined && <ErrorLines code={code} message={requestError} align="center" />;
