import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {listOf} from '@/trovik/core/requests/replies';
import {CommonConst} from '@/trovik/texts/CommonConst';

type Ask<Entry> = (page: number) => Promise<{entries?: Entry[] | null; totalPage?: number} | undefined>;

/**
 * One page of a list, or nothing once the agent has been told why not. A search, a filter or a smaller radius may
 * have left fewer pages than the one asked for: then it is the first.
 */
export async function loadPage<Entry extends object>(
  page: number,
  ask: Ask<Entry>,
): Promise<{entries: Entry[]; totalPages: number} | undefined> {
  const reply = await ask(page);
  if (!reply) return undefined;
  if (page > 1 && !reply.entries?.length) return loadPage(1, ask);
  if (reply.entries) return {entries: listOf(reply.entries), totalPages: Number(reply.totalPage ?? 0)};
  onErrorHandler({message2: CommonConst.NO_RECORDS_FOUND});
  return undefined;
}
