// What the bank may hold of an application's nomination: a nominee, or the declarations that there is none. A change of
// mind takes a request to remove it; otherwise it takes none. The nominee step can be left and opened again, and the
// application resumed, so this outlives both.
import type {ConsentEntry} from '../consents/answers';

const nominees = new Set<string>();
const declarations = new Map<string, ConsentEntry[]>();

export const markNominationSaved = (appId: string): void => void nominees.add(appId);

export const isNominationSaved = (appId: string): boolean => nominees.has(appId);

/** Those that are filed as given. */
export const keepDeclarations = (appId: string, given: ConsentEntry[]): void =>
  void declarations.set(appId, given);

export const givenDeclarations = (appId: string): ConsentEntry[] => declarations.get(appId) ?? [];
