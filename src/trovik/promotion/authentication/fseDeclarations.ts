import {getFseTncUrl} from '@/trovik/core/requests/endpoints';
import type {FixedDeclaration} from '@/trovik/onboarding/common/authentication/useFixedDeclarations';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';

export const fseDeclarations: FixedDeclaration[] = [
  {
    text: CommonConst.FSE_AUTH_CONSENT_DESCRIPTION_1,
    link: {words: 'Terms and Conditions', url: getFseTncUrl()},
    event: EventConst.CLICK_FSE_AUTHENTICATION_CHECKBOX_1,
  },
  {text: CommonConst.FSE_AUTH_CONSENT_DESCRIPTION_2, event: EventConst.CLICK_FSE_AUTHENTICATION_CHECKBOX_2},
  {text: CommonConst.FSE_AUTH_CONSENT_DESCRIPTION_3, event: EventConst.CLICK_FSE_AUTHENTICATION_CHECKBOX_3},
  {text: CommonConst.FSE_AUTH_CONSENT_DESCRIPTION_4, event: EventConst.CLICK_FSE_AUTHENTICATION_CHECKBOX_4},
];
