import {Popup, type PopupLines} from './Popup';

/** Asks the user to wait: it has no way out. */
export const MsgPopup = (lines: PopupLines) => <Popup {...lines} />;
