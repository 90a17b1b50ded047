/*
 * Draws two parts of a step's foot from one StepFoot: the consents if the list has entries, and
 * the request error if there is one. Otherwise they yield `false`, which React draws as nothing.
 */
import {StepConsentList} from '../consents/StepConsentList';
import {ErrorLines} from '../widgets/ErrorLines';
import type {StepFoot} from './useStepFoot';

export const ConsentBlock = ({foot: {consents, answer, code}}: {foot: StepFoot}) =>
  consents.list.length > 0 && <StepConsentList consents={consents} code={code} onChange={answer} />;

export const RequestError = ({foot: {code, requestError}}: {foot: StepFoot}) =>
  requestError !== undefined && <ErrorLines code={code} message={requestError} align="center" />;
