import {ErrorLines} from '../widgets/ErrorLines';
import type {StepFoot} from './useStepFoot';

export const RequestError = ({foot: {consents, requestError}}: {foot: StepFoot}) =>
  requestError !== undefined && <ErrorLines code={consents.code} message={requestError} align="center" />;
