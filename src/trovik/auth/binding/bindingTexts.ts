// The texts and logos of the device registration: the bank's, or our own if those are missing.
import {fromJson} from '@/shared/asSent';
import type {SimBindingConfig} from '@/trovik/core/state/areas/signUp';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface OperatorLogo {
  operatorName?: string;
  operatorLogo?: string;
}

function readList<Item>(json?: string): Item[] {
  const list = fromJson<Item[]>(json);
  return Array.isArray(list) ? list : [];
}

export function readBindingTexts({ui}: SimBindingConfig, mobileNo: string) {
  const labels = readList<string>(ui?.stepwiseTextOptions);
  const logos = readList<OperatorLogo>(ui?.logo);
  return {
    title: `${ui?.title || CommonConst.SIM_AUTH_CONSENT_MSG} ${mobileNo}`,
    steps: {
      sending: labels[0] ?? CommonConst.SIM_AUTH_SENDING_SMS_LABEL,
      verifying: labels[1] ?? CommonConst.SIM_AUTH_VERIFYING_LABEL,
      securing: labels[2] ?? CommonConst.SIM_AUTH_SECURING_ACCOUNT_LABEL,
    },
    getOperatorLogo: (operator?: string | null) =>
      logos.find(
        ({operatorName}) => operatorName && operator?.toLowerCase().includes(operatorName.toLowerCase()),
      )?.operatorLogo ?? CommonConst.DEFAULT_OPERATOR_LOGO,
  };
}
