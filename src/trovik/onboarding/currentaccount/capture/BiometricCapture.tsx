import {CaptureCard} from './CaptureCard';
import {useEkyc} from './useEkyc';

/** The customer's Aadhaar e-KYC. */
export function BiometricCapture() {
  const step = useEkyc();
  return <CaptureCard step={step} />;
}
