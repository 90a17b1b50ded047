import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {listOf} from '@/trovik/core/requests/replies';
import {CommonConst} from '@/trovik/texts/CommonConst';

type FetchPage<Entry> = (page: number) => Promise<{entries?: Entry[] | null; totalPage?: number} | undefined>;

/**
 * Loads one page of a list. Returns nothing after a failure, of which the agent has been told. A new search, filter or
 * radius may have fewer pages: if the wanted page is empty, the first is loaded instead.
 */
export async function loadPage<Entry extends object>(
  page: number,
  fetchPage: FetchPage<Entry>,
): Promise<{entries: Entry[]; totalPages: number} | undefined> {
  const reply = await fetchPage(page);
  if (!reply) return undefined;
  if (page > 1 && !reply.entries?.length) return loadPage(1, fetchPage);
  if (reply.entries) return {entries: listOf(reply.entries), totalPages: Number(reply.totalPage ?? 0)};
  onErrorHandler({message2: CommonConst.NO_RECORDS_FOUND});
  return undefined;
}
