import {CREATE_OR_FORGOT_MPIN, openPortalPage} from '@/trovik/common/portalPage';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {showRedirectSheet} from '../widgets/redirectSheet';

/** Leads a newly registered FSE to the page where the mPIN is created. A second call starts the countdown again. */
export const redirectToForgetMpin = () =>
  showRedirectSheet({
    picture: 'tick',
    heading: text.FSE_REGISTRATION_SCCESSFULL,
    lines: [text.FSE_REDIRECT_TO_FORGOT_MPIN],
    label: text.CONTINUE,
    go: () => openPortalPage('forgetMpin', CREATE_OR_FORGOT_MPIN),
  });
