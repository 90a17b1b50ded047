// What differs from release to release: hosts, page addresses, contacts, codes, the bank's own wording.
// The file is chosen when the app is bundled; its shape is that of the development settings.
import development from '../settings/development.json';

type Settings = typeof development;

export const settings: Settings = development;
