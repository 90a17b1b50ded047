// The form in which the field-force services reply, and what their codes mean.

export interface ServiceResponse<Data = unknown> {
  meta?: {
    status?: number | string;
    code?: number | string;
    description?: string;
    token?: string;
    redirectTo?: string;
  };
  data?: Data;
  errors?: {description?: string}[];
  statusCode?: number | string;
  status?: number | string;
  message?: string;
  exp?: string;
  error?: string;
}

export const hasExpired = ({exp, meta}: ServiceResponse) =>
  exp === 'token expired' || meta?.code === '999998';

/** These codes mean that the phone has to be registered, for the first time or again. */
export const UNBOUND_DEVICE = ['CS002', 'CS003', 'CS004'];

export const isUnboundDevice = ({meta}: ServiceResponse) => UNBOUND_DEVICE.includes(String(meta?.code));

/**
 * Checks a list that a screen draws as it came. An empty entry throws here, where it ends in the technical error;
 * otherwise it would break the screen. Some services send an empty record for an empty list.
 */
export function listOf<Entry extends object>(list: Entry[] | null | undefined): Entry[] {
  if (!Array.isArray(list)) return [];
  if (list.some(entry => !entry)) throw new TypeError('The list has an empty entry');
  return list;
}
