import {Cont} from './tables/Cont';

export type ExistingAccountKind = 'savings' | 'wallet' | 'none';

/** The kind of account behind the bank's type. "none" means no account that an opening can close. */
export function existingAccountKind(type: string | undefined): ExistingAccountKind {
  if (type === Cont.SBA_CONST) return 'savings';
  return type === Cont.LKY_CONST || type === Cont.FKY_CONST ? 'wallet' : 'none';
}
