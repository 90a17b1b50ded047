/** Whether the text is an Indian mobile number, without the country code. */
export const isMobileNumber = (text: string) => /^[6-9]\d{9}$/.test(text);
