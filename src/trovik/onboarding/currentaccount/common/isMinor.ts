import {calculateAge} from './calculateAge';

const OF_AGE = 18;

export const isMinor = (dateOfBirth: string) => calculateAge(dateOfBirth) < OF_AGE;
