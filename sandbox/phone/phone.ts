/**
 * Fixed values that describe the phone, the same in each run.
 */
export const versionName = '1.0.0';
export const versionCode = '1';
export const applicationId = 'example.trovik.sandbox';
export const model = 'Sandbox One';
export const brand = 'Sandbox';
export const deviceId = 'sandbox-one';
export const deviceType = 'Handset';
export const apiLevel = 34;
