/** The texts that both editions share. */
export const texts = {
  defaultError: 'Something went wrong. Please try after sometime.',
  mayBePaid: 'This payment may have gone through. Please check. To pay again, go back and start over.',
  ok: 'OK',
  Continue: 'Continue',
  Cancel: 'Cancel',
  done: 'Done',
  BillDetails: 'Bill Details',
  proceedPmtTxt: 'Please enter the details below to proceed with your payment.',
  EnterAmount: 'Enter Amount',
  directPayTitle: 'Enter Payment Amount',
  directPaySubTitle: 'Please confirm the total amount payable before making the payment.',
  selectBill: 'Select Bill',
  or: 'or',
  otherAmountText: 'Other Amount',
  customerNumberValidText: 'Please enter a valid customer mobile number',
  customerMobileNoValidation: 'Merchant and customer mobile numbers cannot be the same',
};
