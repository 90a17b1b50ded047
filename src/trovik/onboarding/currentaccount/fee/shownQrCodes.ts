// The applications whose customer has seen a QR code, and so may have paid. This is remembered beyond the session: a
// resumed application must not be asked for its fee a second time.

/** "perhaps": an earlier run of the app or another phone may have shown a QR code. */
const seen = new Map<string, 'yes' | 'perhaps' | 'refunded'>();

export const markQrShown = (appId: string): void => void seen.set(appId, 'yes');

/** What this run of the app knows by itself stays. */
export function markResumed(appId: string): void {
  if (!seen.has(appId)) seen.set(appId, 'perhaps');
}

/** After a refund the fee is due again, though the bank may still report the old payment. */
export const markRefunded = (appId: string): void => void seen.set(appId, 'refunded');

export const wasQrShown = (appId: string): boolean => seen.get(appId) === 'yes';

export const mayHavePaid = (appId: string): boolean => wasQrShown(appId) || seen.get(appId) === 'perhaps';
