// What the screen shows of both accounts, and how each reply changes it. The account that counts is the one selected
// when the reply arrives, not when the request was sent.
import {Cont} from '../constants/Cont';
import {noStatement, type Statement} from './statement';
import type {StatementReply} from './statementRequests';

interface StatementView {
  isSweepAccount: boolean;
  /** True if there is a sweep account. */
  dori: boolean;
  current: Statement;
  sweep: Statement;
  /** What is on the screen. It may be older than `sweep`: sweep entries stay visible after a reply that brings none. */
  shown: Statement;
  currentMessage?: string;
  sweepMessage?: string;
}

/** Why there is no statement. */
type NoStatementReason = Extract<StatementReply, string>;

export const emptyView: StatementView = {
  isSweepAccount: false,
  dori: false,
  current: noStatement,
  sweep: noStatement,
  shown: noStatement,
};

const messageOf = (reason: NoStatementReason) =>
  reason === 'none' ? Cont.you_not_have_transactions_for_dates : Cont.sorry_try_again;

/** Shows sweep entries that arrived before it was known that there is a sweep account. */
export function withSweepAccount(view: StatementView, dori: boolean): StatementView {
  const shows = dori && view.isSweepAccount && view.sweep.rows.length > 0;
  return {...view, dori, shown: shows ? view.sweep : view.shown};
}

export const toggled = (view: StatementView, isSweepAccount: boolean): StatementView => ({
  ...view,
  isSweepAccount,
  shown: isSweepAccount ? view.sweep : view.current,
});

export const withoutCurrent = (view: StatementView): StatementView => ({
  ...view,
  current: noStatement,
  shown: noStatement,
});

export function withCurrent(view: StatementView, current: Statement | NoStatementReason): StatementView {
  if (typeof current === 'string') return {...withoutCurrent(view), currentMessage: messageOf(current)};
  return {...view, current, currentMessage: undefined, shown: view.isSweepAccount ? view.shown : current};
}

export function withSweep(view: StatementView, sweep: Statement | NoStatementReason): StatementView {
  if (sweep === 'lost' && !view.isSweepAccount) return view;
  if (typeof sweep === 'string') return {...view, sweep: noStatement, sweepMessage: messageOf(sweep)};
  if (sweep.rows.length === 0) return view;
  const shown = view.isSweepAccount && view.dori ? sweep : view.shown;
  return {...view, sweep, sweepMessage: undefined, shown};
}
