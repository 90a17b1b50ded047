/** Titles of the header. */
export const RouteConst = {
  Current_Account: 'Current Account',
  VerifyPasscode: 'Verify Passcode',
  Profile_Screen: 'View Profile',
  Transaction_History: 'Transaction History',
  Manage_Beneficiary: 'Manage Beneficiary',
  Send_Money: 'Send Money',
  Sweep_In: 'Sweep In',
  Upi_Payment: 'UPI Payment',
} as const;
