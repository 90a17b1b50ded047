import {openTrovikWebView} from '@/host/kestrova';
import {getTrellonBase} from '@/trovik/core/requests/endpoints';
import {getJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {CommonConst as text} from '@/trovik/texts/CommonConst';

export const CREATE_OR_FORGOT_MPIN = `${text.CREATE_MPIN_LABEL}/${text.FORGOT_MPIN_LABEL}`;

export type PortalPage = 'home' | 'ledger' | 'fseTopupPullback' | 'forgetMpin' | 'changeMpin';

/** Opens a page of the retailer portal in the host's web view, signed in as the user. */
export function openPortalPage(page: PortalPage, title: string, actorType?: 'RET' | 'DIST'): void {
  openTrovikWebView({
    url: getTrellonBase() + page,
    token: getJwtToken(),
    userDetails: store.getState().userDetails,
    title,
    ...(actorType && {actorType}),
  });
}
