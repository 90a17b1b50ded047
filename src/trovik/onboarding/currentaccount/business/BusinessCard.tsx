import type {ReactNode} from 'react';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {StepConsentList} from '../common/consents/StepConsentList';
import {RequestError} from '../common/details/RequestError';
import type {StepFoot} from '../common/details/useStepFoot';
import {ProceedButton} from '../common/widgets/ProceedButton';

interface Props {
  foot: StepFoot;
  isBusy: boolean;
  onProceed: () => void;
  children: ReactNode;
}

/**
 * The page of the business profile. A refusal is shown in the footer, where it stays visible while the form scrolls.
 */
export const BusinessCard = ({foot, isBusy, onProceed, children}: Props) => (
  <CardContainer
    footer={
      <>
        <ProceedButton disabled={isBusy} onPress={onProceed} />
        <RequestError foot={foot} />
      </>
    }
  >
    {children}
    <StepConsentList consents={foot.consents} />
  </CardContainer>
);
