// The texts on the card of a saved bill.
import type {Payload} from '@/host/bankRequest';
import {monthNames} from '@/shared/monthNames';
import {readTime} from '@/shared/readTime';
import {Colors} from '../shell/tokens';

/** A saved bill. Host and bank get it whole, with all other values that the service has put into it. */
export interface MyBillItem extends Payload {
  subCategory?: string;
  displayRef?: string;
  iconUrl?: string;
  buttonAction?: string;
  buttonLabel?: string;
  isNewFlow?: number | string;
  /** Mostly in milliseconds since 1970, like `paymentDate`, which is "0" for a bill that was never paid. */
  billDueDate?: string;
  paymentDate?: string;
  billAmount?: number | string;
  isExpired?: boolean;
  /** The due date is unreliable. */
  isGarbageDueDate?: boolean;
  customerMobileNo?: string;
}

/** What the button of a saved bill does. */
export const ButtonAction = {
  directPayFlow: 'DP',
  fetchAndPay: 'F',
  fetchFlow: 'FP',
  paid: 'P',
  /** A bill without a due date; the retailer's edition only. */
  booking: 'FPWDD',
};

const {directPayFlow, fetchAndPay, paid, booking} = ButtonAction;

const DAY = 86_400_000;
const OVERDUE = 'Overdue';

/** For example "Mar 7". Returns nothing if the time can't be read. */
function dayOf(time: string | undefined): string | undefined {
  const date = new Date(readTime(time));
  return date.getTime() ? `${monthNames[date.getMonth()].slice(0, 3)} ${date.getDate()}` : undefined;
}

function getBillStatus({buttonAction = '', billDueDate, isGarbageDueDate}: MyBillItem, now: number) {
  if (isGarbageDueDate) return {text: 'Payment Due', color: Colors.COLOR_FFBB00};
  if ([paid, directPayFlow, fetchAndPay].includes(buttonAction) || !dayOf(billDueDate)) return undefined;

  // These days are spans of 24 hours from now, not calendar days.
  const days = Math.ceil((readTime(billDueDate) - now) / DAY);
  return {
    text: days < 0 ? OVERDUE : (['Due Today', 'Due Tomorrow'][days] ?? `${days} days left`),
    color: days > 7 ? Colors.COLOR_62C744 : days >= 4 ? Colors.COLOR_FFBB00 : Colors.COLOR_FF0000,
  };
}

function getBillPaymentStatus(bill: MyBillItem, isBooking: boolean): string | undefined {
  const {buttonAction = '', isExpired, isGarbageDueDate} = bill;
  const showsLastPayment =
    isExpired || isGarbageDueDate || [paid, directPayFlow, fetchAndPay].includes(buttonAction);
  if (isBooking && !showsLastPayment) return undefined;
  const day = dayOf(showsLastPayment ? bill.paymentDate : bill.billDueDate);
  return day && (showsLastPayment ? 'Last paid on ' : 'Due on ') + day;
}

function getButtonText({buttonAction, billAmount}: MyBillItem, status?: string): string {
  if (status === OVERDUE || buttonAction === directPayFlow) return 'Pay Now';
  if (buttonAction === fetchAndPay) return 'Check Bill';
  return billAmount ? `₹${billAmount}` : 'Pay Now';
}

function getMyBillHeading({subCategory}: MyBillItem): string {
  const name = String(subCategory ?? '');
  return `${name.charAt(0).toUpperCase()}${name.slice(1).toLowerCase()} Bill`;
}

/** If the edition `takesBookings`, the card of a booking has no due date, and a button text of its own. */
export function billCardTexts(bill: MyBillItem, takesBookings: boolean, now: number) {
  const isBooking = takesBookings && bill.buttonAction === booking;
  const status = isBooking ? undefined : getBillStatus(bill, now);
  const button = isBooking ? bill.buttonLabel || 'Book Now' : getButtonText(bill, status?.text);
  const isViewExpired = bill.isExpired && !bill.isGarbageDueDate;
  return {
    heading: getMyBillHeading(bill),
    paymentLine: getBillPaymentStatus(bill, isBooking),
    action: isViewExpired || bill.buttonAction === paid ? undefined : {status, button},
  };
}
