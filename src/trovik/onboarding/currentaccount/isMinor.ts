import {toIsoDate} from '../common/dates';
import {calculateAge} from './calculateAge';

const OF_AGE = 18;

/** Of a date as the picker gives it: DD-MM-YYYY. */
export const isMinor = (dateOfBirth: string) => calculateAge(toIsoDate(dateOfBirth)) < OF_AGE;
