// The declarations of retailer and agent before their authentications, and the consents that are filed for them.
import {settings} from '@/settings';
import type {FixedDeclaration} from '@/trovik/onboarding/common/authentication/useFixedDeclarations';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {isCharged} from '../application';

export interface Consent {
  consentPurpose: string;
  consentDescription: string;
}

const link = {
  words: MessageConst.RET_AUTH_CONSENT_DESCRIPTION_1_LINK,
  url: `https://${settings.hosts.bankWeb}/bank/static/terms-conditions/retailer-onboarding`,
};

/** The boxes in the order of the screen, and the consents in the order in which they are filed. */
export function retailerDeclarations(amount: number | string | null): {
  boxes: FixedDeclaration[];
  consents: Consent[];
} {
  const terms = {
    text: `${MessageConst.RET_AUTH_CONSENT_DESCRIPTION_1_PREFIX} ${link.words} ${MessageConst.RET_AUTH_CONSENT_DESCRIPTION_1_SUFFIX}`,
    link,
    purpose: 'RET-READ-TNC',
  };
  const cash = {text: MessageConst.RET_AUTH_CONSENT_DESCRIPTION_2, purpose: 'RET-CAPABLE-CASH-HANDLE'};
  const secrecy = {text: MessageConst.RET_AUTH_CONSENT_DESCRIPTION_3, purpose: 'RET-CONFIDENTIALITY-CUST'};
  const signing = {text: MessageConst.RET_AUTH_CONSENT_DESCRIPTION_4, purpose: 'RET-VOLUNTEER-ESIGN'};
  const sharing = {text: MessageConst.RET_AUTH_CONSENT_DESCRIPTION_6, purpose: 'RET-AUTH-BRIDGE'};
  const payment = {
    text: `${MessageConst.RET_AUTH_CONSENT_5_PREFIX}${amount}${MessageConst.RET_AUTH_CONSENT_5_SUFFIX}`,
    purpose: 'RET-CHARGE-AMOUNT',
  };
  const charge = isCharged(amount) ? [payment] : [];
  const all = {text: OnboardingConst.RET_AUTH_CONSENT_DESCRIPTION_5, agreesWithAll: true};
  return {
    boxes: [terms, cash, secrecy, ...charge, signing, sharing, all],
    consents: [terms, cash, secrecy, signing, ...charge, sharing].map(({text, purpose}) => ({
      consentPurpose: purpose,
      consentDescription: text,
    })),
  };
}

export const agentBoxes: FixedDeclaration[] = [
  {text: OnboardingConst.AGENT_AUTH_CONSENT_DESCRIPTION_1},
  {text: OnboardingConst.AGENT_AUTH_CONSENT_DESCRIPTION_2},
  {text: `${OnboardingConst.AGENT_AUTH_CONSENT_DESCRIPTION_3} ${link.words} of VTML.`, link},
  {text: OnboardingConst.AGENT_AUTH_CONSENT_DESCRIPTION_4},
  {text: OnboardingConst.AGENT_AUTH_CONSENT_DESCRIPTION_5},
  {text: settings.texts.agentFormDeclaration, link},
  {text: OnboardingConst.AGENT_AUTH_CONSENT_DESCRIPTION_6, agreesWithAll: true},
];

export const agentConsents: Consent[] = settings.texts.agentConsentDescriptions.map(consentDescription => ({
  consentPurpose: 'AGENT-AUTHENTICATION',
  consentDescription,
}));
