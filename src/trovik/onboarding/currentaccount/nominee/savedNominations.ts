// What the bank may hold of an application's nomination: a nominee, or the declarations that there is none. A change of
// mind takes a request to remove it; otherwise it takes none. The nominee step can be left and opened again, and the
// application resumed, so this outlives both.
import type {ConsentEntry} from '../common/consents/answers';

type Declaration = Pick<ConsentEntry, 'consentType' | 'consentMode'>;

const nominees = new Set<string>();
const declarations = new Map<string, Declaration[]>();

export const markNominationSaved = (appId: string): void => void nominees.add(appId);

export const isNominationSaved = (appId: string): boolean => nominees.has(appId);

/** Of what has been filed, those that were given. */
export function keepDeclarations(appId: string, filed: ConsentEntry[]): void {
  const given = filed.filter(({consent}) => consent);
  declarations.set(
    appId,
    given.map(({consentType, consentMode}) => ({consentType, consentMode})),
  );
}

export const givenDeclarations = (appId: string): Declaration[] => declarations.get(appId) ?? [];
