// The convenience fees, and how they change the rows of a bill or of an entered amount.

import {type FieldDescriptor, FieldType, isAmount} from '@/bbps/common/form/FieldDescriptor';
import {ruleOf} from '@/bbps/common/form/validateFieldData';
import {firstText} from '@/bbps/common/requests/outcome';
import {readFigure} from '@/shared/readFigure';
import {Constants} from '../Constants';
import type {FeeReply} from '../requests/billRequests';

interface Fee {
  label: string;
  /** A number, or the bank's text if that is a plain number. */
  value: number | string;
}

interface Fees {
  customer: Fee;
  coupon: Fee;
}

export function feesIn({cusConvFee, couCusConvFee}: Partial<FeeReply>): Fees {
  const [customer, coupon] = [cusConvFee, couCusConvFee].map(fee => ({
    label: fee?.fieldName ?? '',
    value: (Number(fee?.ccfValue) && fee?.ccfValue) || readFigure(fee?.ccfValue) || 0,
  }));
  return {customer, coupon};
}

/** The fees for the host's result screen. */
export const ccfDataOf = ({customer, coupon}: Fees) => ({
  ccf1Label: customer.label,
  ccf1Value: String(customer.value),
  ccf2Label: coupon.label,
  ccf2Value: String(coupon.value),
});

export const hasRow = ({label, value}: Fee) => label !== '' && value !== 0;

/** Makes rows for the fees, which stand below the row `model`. They have no `apiKey`, so no payload contains them. */
export const feeRows = ({coupon, customer}: Fees, model?: FieldDescriptor): FieldDescriptor[] =>
  model
    ? [coupon, customer].filter(hasRow).map(fee => {
        const {fieldId, dispOrder, level, valuePrefix} = model;
        const place = {fieldId, dispOrder, level, valuePrefix};
        return {...place, ...fee, type: FieldType.leftRight, isVisible: '1', isFee: true};
      })
    : [];

/** Whether the field is the biller's own charge. */
export const isCharge = (field: FieldDescriptor) => field.apiKey === Constants.txnCharge;

const isZero = ({value}: FieldDescriptor) => !readFigure(value);

export const withoutZeroCharge = <Field extends FieldDescriptor>(field: Field): Field =>
  isCharge(field) && isZero(field) ? {...field, isVisible: '0'} : field;

/** Shows a charge above zero, unless a coupon's fee replaces it. */
export const withCharge = <Field extends FieldDescriptor>(field: Field, isReplaced = false): Field =>
  isCharge(field) ? {...field, isVisible: isReplaced || isZero(field) ? '0' : '1'} : field;

/** Resets a field for the start of an amount entry with fees, also when the agent comes back to that entry. */
export function toEntryField<Field extends FieldDescriptor>(field: Field): Field {
  if (field.label === Constants.RechargeAmount) {
    return {...field, type: FieldType.numeric, value: '', isVisible: '1'};
  }
  if (field.label === Constants.TotalAmount) return {...field, value: '0', isVisible: '0'};
  return withoutZeroCharge(field);
}

/** Rounded to the paisa, as the sum of such fractions isn't exact. */
const totalOf = (amount: number, {customer, coupon}: Fees) =>
  Math.round((amount + Number(customer.value) + Number(coupon.value)) * 100) / 100;

/** Turns a field of the amount entry into one of the payment's summary, where nothing can be typed. */
export function toSummaryField<Field extends FieldDescriptor>(
  field: Field,
  amount: number,
  fees: Fees,
): Field {
  if (isAmount(field)) return {...field, type: FieldType.leftRight, isVisible: '1', value: `${amount}.00`};
  if (field.label === Constants.RechargeAmount) return {...field, type: FieldType.leftRight};
  if (field.apiKey === Constants.totalAmount) {
    return {...field, isVisible: '1', value: totalOf(amount, fees)};
  }
  return fees.coupon.value === 0 ? withCharge(field) : field;
}

/** The message of the total's upper limit, if amount and fees exceed it. */
export function overLimit(fields: FieldDescriptor[], amount: number, fees: Fees) {
  const total = fields.find(field => field.apiKey === Constants.totalAmount);
  const limit = total && ruleOf(total, 'maxvalue');
  const isOver = limit && totalOf(amount, fees) > readFigure(limit.value);
  return isOver ? firstText(limit.errorMessage) : undefined;
}
