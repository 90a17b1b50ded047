// The current flow, and the popups and sheets that any code can open.
import type {ReactElement} from 'react';
import type {RouteTaking} from '../../navigation/routeTypes';
import {key} from '../key';

type AppFlow = 'SPLASH' | 'AUTHENTICATION' | 'DASHBOARDFLOW';

/** What the global popup shows. `callbackfn` runs before the popup hides. */
export interface ErrorInfo {
  flag: boolean;
  message1: string;
  message2: string;
  type?: string;
  showOkButton?: boolean;
  retry?: boolean;
  isTTS?: boolean;
  registerButtonText?: string;
  /** The popup leads to the sign-in, and no later popup can replace it. */
  isFinal?: boolean;
  callbackfn?: () => void;
}

interface DistErrorDialog {
  show: boolean;
  msg: string;
  msg2?: string;
  btn1?: string;
  btn2?: string;
  screen?: RouteTaking<{fromScreen: string}>;
}

export const overlays = {
  appFlow: key('setAppFlow', 'APP_FLOW', 'SPLASH' as AppFlow),
  toggleLoader: key('toggleLoader', 'TOGGLE_LOADER', false),
  showError: key(
    'showError',
    'SHOW_ERROR',
    {flag: false, message1: '', message2: '', type: '', showOkButton: true, retry: false} as
      | ErrorInfo
      | false,
    'errorInfo',
  ),
  showRetryErrorPopup: key('showRetryErrorPopup', 'SHOW_RETRY_ERROR_POPUP', false),
  gotoDashboardScreen: key('gotoDashboardScreen', 'GOTO_DASHBOARD', false),
  showVIDPopup: key('showVIDPopup', 'SHOW_VID', false),
  dispSuccMsg: key('displaySuccessMessage', 'DISPLAY_SUCCESS_MSG', false),
  fetchCustomBottomSheet: key('showCustomBottomSheet', 'SHOW_CUSTOM_BOTTOM_SHEET', false),
  fetchCustomBottomSheetContent: key(
    'showCustomBottomSheetContent',
    'SHOW_CUSTOM_BOTTOM_SHEET_CONTENT',
    null as ReactElement | null,
  ),
  fetchMarketViewBottomSheet: key(
    'showMarketViewBottomSheet',
    'SHOW_MARKETVIEW_BOTTOM_SHEET',
    undefined as boolean | undefined,
  ),
  fetchMarketViewBottomContent: key(
    'showMarketViewBottomSheetContent',
    'SHOW_MARKET_VIEW_BOTTOM_SHEET_CONTENT',
    undefined as ReactElement | null | undefined,
  ),
  fetchMpinBottomSheet: key('showMpinBottomSheet', 'SHOW_MPIN_BOTTOM_SHEET', false),
  imagePreview: key('showImagePreview', 'IMAGE_PREVIEW', ''),
  warningPopup: key('showWarningPopup', 'WARNING_POPUP', false),
  distWarningPopup: key('showDistWarningPopup', 'DIST_WARNING_POPUP', false),
  showDistError: key('showDistError', 'DIST_ERROR_DIALOG', undefined as DistErrorDialog | undefined),
  fseLocationWarningPopup: key('showFseLocationWarningPopup', 'FSE_LOCATION_WARNING_POPUP', false),
  fseLocationFailurePopup: key('showFseLocationFailurePopup', 'FSE_LOCATION_FAILURE_POPUP', false),
};
