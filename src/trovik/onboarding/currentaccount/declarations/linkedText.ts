import {openLink} from '@/device/links';
import {settings} from '@/settings';
import type {LinkedWords} from '@/shared/ui/Choice';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {cutAtLink} from '../common/content/cutAtLink';
import {Cont} from '../common/tables/Cont';

const terms = ['<>', settings.pages.currentAccountTerms] as const;
const charges = ['()', settings.pages.scheduleOfCharges] as const;

/** The links of a consent, in the order of its text. */
const linksOf: Partial<Record<string, (typeof terms | typeof charges)[]>> = {
  [Cont.TERMS_AND_CONDITIONS]: [terms, charges],
  [Cont.CA_MAINTENANCE_AMOUNT]: [charges],
};

/** A consent's text without the marks, and the links that they stood for. Undefined if a mark is missing. */
export function linkedText({consentId, consentText}: ConsentRecord) {
  const links: LinkedWords[] = [];
  let label = '';
  let rest = consentText ?? '';
  for (const [marks, address] of linksOf[consentId] ?? []) {
    const {startMsg, linkContent, endMsg} = cutAtLink(rest, marks, address);
    if (!linkContent) return undefined;
    links.push({words: linkContent, at: label.length + startMsg.length, onPress: () => openLink(address)});
    label += startMsg + linkContent;
    rest = endMsg;
  }
  return {label: label + rest, links};
}
