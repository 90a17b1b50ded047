// The form of the replies of the field-force services.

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

/** The codes for a phone that must be registered, for the first time or again. */
export const UNBOUND_DEVICE = ['CS002', 'CS003', 'CS004'];

export const isUnboundDevice = ({meta}: ServiceResponse) => UNBOUND_DEVICE.includes(String(meta?.code));

/**
 * For a list that is rendered as it came. An empty entry throws here, before it could break the screen. Some services
 * send an empty record for an empty list.
 */
export function listOf<Entry extends object>(list: Entry[] | null | undefined): Entry[] {
  if (!Array.isArray(list)) return [];
  if (list.some(entry => !entry)) throw new TypeError('The list has an empty entry');
  return list;
}
