// The applications for which the bank may hold a nominee. Declining one then takes a request; otherwise it takes none.
// The nominee step can be left and opened again, so this outlives it.
const applications = new Set<string>();

export const markNominationSaved = (appId: string): void => void applications.add(appId);

export const isNominationSaved = (appId: string): boolean => applications.has(appId);
