// What the services of self-service reply.

export interface CaServiceResponse<Data = unknown> {
  /** `status` is 0 when it is done, and 1 when it is refused. */
  meta?: {status?: number; code?: string; description?: string};
  data?: Data;
}

export const isDone = (body?: CaServiceResponse) => body?.meta?.status === 0;

export const isRefused = (body?: CaServiceResponse) => body?.meta?.status === 1;

/** What a table holds for the reply's code. */
export const byCode = <Value>(table: Record<string, Value>, body?: CaServiceResponse): Value | undefined =>
  Object.entries(table).find(([code]) => code === body?.meta?.code)?.[1];
