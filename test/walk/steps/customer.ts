/** What the agent enters about a customer. */
export interface Customer {
  mobileNo: string;
  pan: string;
  aadhaar: string;
}

export const OTP = '123456';
