/** 7 reads "07". */
export const twoDigits = (figure: number | string) => String(figure).padStart(2, '0');
