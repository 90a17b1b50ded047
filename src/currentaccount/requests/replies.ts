// What the services of self-service reply.

export interface CaServiceResponse<Data = unknown> {
  /** `status` is 0 if the request was done, and 1 if it was refused. */
  meta?: {status?: number; code?: string; description?: string};
  data?: Data;
}

export const isDone = (body?: CaServiceResponse) => body?.meta?.status === 0;

export const isRefused = (body?: CaServiceResponse) => body?.meta?.status === 1;

/** The table's value for the reply's code. */
export const byCode = <Value>(table: Record<string, Value>, body?: CaServiceResponse): Value | undefined =>
  Object.entries(table).find(([code]) => code === body?.meta?.code)?.[1];
