// What the bank may have saved for an application: a nominee, or the declarations that there is none. If the customer
// decides otherwise, only what was saved has to be removed by a request. This is remembered beyond the screen, because
// the nominee step can be opened again and the application resumed.
import type {ConsentEntry} from '../common/consents/answers';

type Declaration = Pick<ConsentEntry, 'consentType' | 'consentMode'>;

const nominees = new Set<string>();
const declarations = new Map<string, Declaration[]>();

export const markNominationSaved = (appId: string): void => void nominees.add(appId);

export const isNominationSaved = (appId: string): boolean => nominees.has(appId);

/** Remembers those of the saved declarations that were given. */
export function keepDeclarations(appId: string, saved: ConsentEntry[]): void {
  const given = saved.filter(({consent}) => consent);
  declarations.set(
    appId,
    given.map(({consentType, consentMode}) => ({consentType, consentMode})),
  );
}

export const givenDeclarations = (appId: string): Declaration[] => declarations.get(appId) ?? [];
