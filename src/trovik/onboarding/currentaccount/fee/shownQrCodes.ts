// The applications whose customer has seen a QR code, and so may have paid. This is remembered beyond the session: a
// resumed application must not be asked for its fee a second time.
const shown = new Set<string>();

export const markQrShown = (appId: string): void => void shown.add(appId);

export const wasQrShown = (appId: string): boolean => shown.has(appId);

/** After a refund the fee is due again. */
export const forgetQrShown = (appId: string): void => void shown.delete(appId);
