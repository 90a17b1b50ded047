// What the screen holds of both accounts, and what each reply does to it. A reply goes by the toggle as it is when
// the reply arrives.
import {Cont} from '../constants/Cont';
import {noStatement, type Statement} from './statement';
import type {StatementReply} from './statementRequests';

interface StatementView {
  isSweepAccount: boolean;
  /** The sweep account exists. */
  dori: boolean;
  current: Statement;
  sweep: Statement;
  /** It may lag behind its account's: sweep entries stay on view after a reply that brings none. */
  onView: Statement;
  currentMessage?: string;
  sweepMessage?: string;
}

/** Why there is no statement. */
type Lack = Extract<StatementReply, string>;

export const emptyView: StatementView = {
  isSweepAccount: false,
  dori: false,
  current: noStatement,
  sweep: noStatement,
  onView: noStatement,
};

const messageOf = (lack: Lack) =>
  lack === 'none' ? Cont.you_not_have_transactions_for_dates : Cont.sorry_try_again;

/** Entries that came before it was known that the sweep account exists go on view now. */
export function withSweepAccount(view: StatementView, dori: boolean): StatementView {
  const shows = dori && view.isSweepAccount && view.sweep.rows.length > 0;
  return {...view, dori, onView: shows ? view.sweep : view.onView};
}

export const toggled = (view: StatementView, isSweepAccount: boolean): StatementView => ({
  ...view,
  isSweepAccount,
  onView: isSweepAccount ? view.sweep : view.current,
});

export const withoutCurrent = (view: StatementView): StatementView => ({
  ...view,
  current: noStatement,
  onView: noStatement,
});

export function withCurrent(view: StatementView, current: Statement | Lack): StatementView {
  if (typeof current === 'string') return {...withoutCurrent(view), currentMessage: messageOf(current)};
  return {...view, current, currentMessage: undefined, onView: view.isSweepAccount ? view.onView : current};
}

export function withSweep(view: StatementView, sweep: Statement | Lack): StatementView {
  if (sweep === 'lost' && !view.isSweepAccount) return view;
  if (typeof sweep === 'string') return {...view, sweep: noStatement, sweepMessage: messageOf(sweep)};
  if (sweep.rows.length === 0) return view;
  const onView = view.isSweepAccount && view.dori ? sweep : view.onView;
  return {...view, sweep, sweepMessage: undefined, onView};
}
