import {Popup, type PopupLines} from './Popup';

/** Asks the user to wait. It has no button. */
export const MsgPopup = (lines: PopupLines) => <Popup {...lines} />;
