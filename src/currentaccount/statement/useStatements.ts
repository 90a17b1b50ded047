import {startOfDay} from 'date-fns/startOfDay';
import {subMonths} from 'date-fns/subMonths';
import {useState} from 'react';
import {useNewest} from '@/shared/hooks/useNewest';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {Cont} from '../constants/Cont';
import {useTask} from '../hooks/useTask';
import {detach} from '../state/opening';
import {failure, type ModalDetails, success} from '../widgets/PopUpModal';
import {type Account, toStatement} from './statement';
import {
  type Access,
  getDoriTransactionList,
  getTransactionHistory,
  hasSweepAccount,
  type Range,
  type StatementReply,
} from './statementRequests';
import {emptyView, toggled, withCurrent, withoutCurrent, withSweep, withSweepAccount} from './statementView';

function lastMonth(): Range {
  const today = startOfDay(new Date());
  return {from: subMonths(today, 1), to: today};
}

const readReply = (account: Account, reply: StatementReply) =>
  typeof reply === 'string' ? reply : toStatement(account, reply);

export function useStatements(access: Access) {
  const {isBusy, start} = useTask();
  const beginSearch = useNewest();
  const [range, setRange] = useState(lastMonth);
  const [view, setView] = useState(emptyView);
  const [mailResult, setMailResult] = useState<ModalDetails>();

  async function checkSweepAccount() {
    const dori = await hasSweepAccount();
    setView(now => withSweepAccount(now, dori));
  }

  async function searchSweep(search: AbortSignal) {
    if (search.aborted) return;
    const reply = await getDoriTransactionList(range);
    if (search.aborted) return;
    const sweep = readReply('sweep', reply);
    setView(now => withSweep(now, sweep));
  }

  /**
   * The holder waits only for the current account. The sweep account is loaded afterwards, and a new search may begin
   * before that has ended.
   */
  const searchBoth = (beforeSweep?: () => Promise<void>) =>
    start(async () => {
      const search = beginSearch();
      const reply = await getTransactionHistory(access, range);
      if (search.aborted) return;
      const current = readReply('current', reply);
      setView(now => withCurrent(now, current));
      detach(async () => {
        if (beforeSweep) await beforeSweep();
        await searchSweep(search);
      });
    });

  useOnFirstShow(() => searchBoth(checkSweepAccount));

  const sendMail = (email: string) =>
    start(async () => {
      const reply = await getTransactionHistory(access, range, email);
      const isSent = reply !== 'refused' && reply !== 'lost';
      setMailResult(isSent ? success(Cont.statement_sent_successfully) : failure(Cont.sorry_try_again));
      if (reply === 'refused') setView(withoutCurrent);
    });

  return {
    isBusy,
    range,
    setRange,
    view,
    toggle: (isSweepAccount: boolean) => setView(now => toggled(now, isSweepAccount)),
    search: () => searchBoth(),
    sendMail,
    mailResult,
    closeMailResult: () => setMailResult(undefined),
  };
}
