// The envelope in which the field-force services answer.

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

/** The phone has to be registered first, or anew. */
export const isUnboundDevice = ({meta}: ServiceResponse) =>
  ['CS002', 'CS003', 'CS004'].includes(String(meta?.code));

/** Fails on anything but a record, as on a page of HTML that a gateway sent. */
export function parseReply<Data>(text: string): ServiceResponse<Data> {
  const reply = JSON.parse(text);
  if (!reply || typeof reply !== 'object') throw new SyntaxError('The JSON holds no record');
  return reply;
}
