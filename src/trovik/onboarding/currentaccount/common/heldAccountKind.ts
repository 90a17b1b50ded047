import {Cont} from './tables/Cont';

export type HeldAccountKind = 'savings' | 'wallet' | 'none';

/** Which of the accounts that an opening can close the bank means by this type. */
export function heldAccountKind(type: string | undefined): HeldAccountKind {
  if (type === Cont.SBA_CONST) return 'savings';
  return type === Cont.LKY_CONST || type === Cont.FKY_CONST ? 'wallet' : 'none';
}
