// The settings of a release: hosts, page addresses, contacts, codes, some of the bank's texts. When the app is bundled,
// the release's own file replaces `development.json`. Both have the same members.
import development from '../settings/development.json';

type Settings = typeof development;

export const settings: Settings = development;
