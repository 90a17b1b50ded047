import {useRef, useState} from 'react';
import {messageOf} from '@/bbps/common/requests/outcome';
import type {Status} from '@/bbps/common/shell/useStatus';
import {showToast} from '@/device/toast';
import {recordsIn} from '@/shared/asSent';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import type {DateRange} from './historyRange';
import {getTransactionHistory} from './historyRequests';
import type {RefundLedger} from './refundLedger';
import type {HistoryTransaction} from './transactions';

/** A list with at most this many payments doesn't fill the screen, and counts as complete. */
const SHORT_LIST = 6;

/** One search. All its pages have the same range, even if the user picks other dates meanwhile. */
interface Search {
  range: DateRange;
  pageNumber: number;
  totalPages: number;
  /** Pulling the list down loads it again: a list that hardly scrolls doesn't report its end a second time. */
  failedPage?: number;
}

type Mode = 'keep' | 'replace';

const searchFor = (range: DateRange): Search => ({range, pageNumber: 1, totalPages: 1});

/** Puts a page above the listed payments. A payment that is in both stays only in the page. */
function withPageOnTop(page: HistoryTransaction[], listed: HistoryTransaction[]): HistoryTransaction[] {
  const seen = new Set<string>();
  return [...page, ...listed].filter(({paymentReqId: id}) => !id || (!seen.has(id) && seen.add(id)));
}

/** The listed payments. Each further page is put above the others. */
export function usePaymentPages(firstRange: DateRange, {underLoader, life}: Status, ledger: RefundLedger) {
  const [payments, setPayments] = useState<HistoryTransaction[]>([]);
  const current = useRef(searchFor(firstRange));

  /** Loads a page. "stopped": nobody waits for it any more. */
  async function load(pageNumber: number, mode: Mode): Promise<'loaded' | 'failed' | 'stopped'> {
    const search = current.current;
    search.pageNumber = pageNumber;
    const settleRefunds = ledger.beforePage();
    const result = await underLoader(getTransactionHistory(search.range, pageNumber, life));
    if (life.aborted || search !== current.current) return 'stopped';

    const data = result.isSuccess ? result.response?.data : undefined;
    if (!Array.isArray(data?.transactions)) {
      showToast(messageOf(result));
      return 'failed';
    }

    const page = recordsIn<HistoryTransaction>(data.transactions);
    search.totalPages = Number(data.totalNoOfPages) || 1;
    search.pageNumber = Math.min(search.pageNumber, search.totalPages);
    settleRefunds(page);
    setPayments(listed => withPageOnTop(page, mode === 'keep' ? listed : []));
    return 'loaded';
  }

  /** If a page after the first fails, the paging starts again. */
  async function turnTo(pageNumber: number, mode: Mode = 'keep') {
    const search = current.current;
    const startsAgain = (await load(pageNumber, mode)) === 'failed' && search.pageNumber > 1;
    search.failedPage = startsAgain ? pageNumber : undefined;
    if (startsAgain) await load(1, 'keep');
  }

  useOnFirstShow(() => turnTo(1));

  const isLong = payments.length > SHORT_LIST;

  return {
    payments,
    dateFilter(range: DateRange) {
      current.current = searchFor(range);
      setPayments([]);
      void turnTo(1);
    },
    loadMore() {
      const {pageNumber, totalPages} = current.current;
      if (isLong && pageNumber < totalPages) void turnTo(pageNumber + 1);
    },
    refresh() {
      const {failedPage, pageNumber} = current.current;
      void turnTo(failedPage ?? pageNumber, isLong ? 'keep' : 'replace');
    },
  };
}
