// The declarations before an Aadhaar identity check, by type of application, and the consents that are filed for them.
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import type {AppType, ConsentEntry} from '../application/applicationRequests';
import type {FixedDeclaration} from '../authentication/useFixedDeclarations';

interface Declaration extends FixedDeclaration {
  /** Its place on the screen. */
  box: number;
  /** Makes the type of the filed consent unique: it is added to the time. */
  number: number;
}

/** In the order in which they are filed. */
export const declarations: Record<AppType, Declaration[]> = {
  PRM: [
    {
      box: 1,
      number: 1,
      text: MessageConst.INDIVIDUAL_IDENTITY_TROVIK,
      event: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Checkbox1,
    },
    {
      box: 2,
      number: 2,
      text: MessageConst.INDIAN_RESIDENT_POLITICAL_PARTY,
      event: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Checkbox2,
    },
    {
      box: 7,
      number: 7,
      text: MessageConst.NOT_PHISICALLY_CHALLENGED,
      isOptional: true,
      event: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Checkbox7,
    },
    {
      box: 6,
      number: 6,
      text: MessageConst.TVK_ONB_LOCATION_TRACKING_CONSENT,
      event: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Checkbox6,
    },
    {
      box: 5,
      number: 5,
      text: MessageConst.TVK_ONB_ACCESSING_PERSONAL_INFO_CONSENT,
      event: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Checkbox5,
    },
    {
      box: 3,
      number: 4,
      text: MessageConst.TROVIK_KYC_CONSENT,
      event: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Checkbox3,
    },
    {
      box: 4,
      number: 3,
      text: MessageConst.CONFIRM_AUTHENTICATION,
      event: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Checkbox4,
    },
  ],
  RET: [
    {box: 1, number: 1, text: MessageConst.RET_ONBOARDING_INDIVIDUAL_IDENTITY_ANOTHER},
    {box: 2, number: 2, text: MessageConst.RET_ONBOARDING_INDIAN_RESIDENT_POLITICAL_PARTY},
    {box: 4, number: 3, text: MessageConst.RET_ONBOARDING_CONFIRM_AUTHENTICATION},
  ],
};

/** Which boxes are ticked. */
export type Ticks = Record<number, boolean | undefined>;

/** In the order in which they are shown. */
export const boxesOf = (appType: AppType) =>
  [...declarations[appType]].sort((one, other) => one.box - other.box);

export const toConsents = (appType: AppType, ticks: Ticks, documentType: string): ConsentEntry[] =>
  declarations[appType].map(({box, number, text}) => ({
    consent: !!ticks[box],
    consentType: `${documentType}_${Date.now() + number}`,
    consentMode: documentType === 'AADHAAR' ? 'AADHAAR-BIOMETRIC' : 'VDI-BIOMETRIC',
    consentPurpose: appType === 'PRM' ? 'PRM' : MessageConst.DOC_PURPOSE,
    consentDescription: text,
  }));
