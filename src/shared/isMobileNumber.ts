/** An Indian one, without the country's code. */
export const isMobileNumber = (text: string) => /^[6-9]\d{9}$/.test(text);
