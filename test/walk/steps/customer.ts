/** Somebody who is being onboarded, by what the agent types. */
export interface Customer {
  mobileNo: string;
  pan: string;
  aadhaar: string;
}

export const OTP = '123456';
