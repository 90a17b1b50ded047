import {calculateAge} from './calculateAge';

const ADULT_AGE = 18;

export const isMinor = (dateOfBirth: string) => calculateAge(dateOfBirth) < ADULT_AGE;
