// What the bank remembers of one browser or one test, so that a working day can be played.
import {AGENTS} from './numbers';
import type {BankRequest} from './request';

export interface Session {
  /** Everything that was asked so far, oldest first. */
  requests: BankRequest[];
  /** Who is signed in, by mobile number. */
  mobileNo: string;
  /** What the features keep; see `remember`. */
  memory: Record<string, unknown>;
}

export const newSession = (mobileNo = AGENTS.teamLead): Session => ({requests: [], mobileNo, memory: {}});

/** Gives a feature a record of its own in each session: `const ordersOf = remember('orders', () => ({open: []}))`. */
export const remember =
  <Memory extends object>(name: string, atFirst: () => Memory) =>
  ({memory}: Session): Memory => {
    memory[name] ??= atFirst();
    return memory[name] as Memory;
  };
