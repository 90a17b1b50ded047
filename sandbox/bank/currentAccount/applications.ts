// The applicants for a current account, and their applications.

import type {BankRequest} from '../request';
import {portrait} from '../samplePictures';
import {remember, type Session} from '../session';
import {type Applicant, type Application, usualJourney} from './applicant';
import {detailApplicants} from './detailApplicants';
import {lastStepApplicants} from './lastStepApplicants';
import {startApplicants} from './startApplicants';

/**
 * Keyed by mobile number. If two lists held the same number, the later spread would win. The
 * `undefined` in the type makes callers allow for a number that isn't listed.
 */
export const applicants: Record<string, Applicant | undefined> = {
  ...startApplicants,
  ...detailApplicants,
  ...lastStepApplicants,
};

/**
 * Spreading undefined adds nothing, so an unlisted number gets the usual journey; a listed one
 * changes only the flags it names.
 */
export const journeyOf = (mobileNo: string) => ({...usualJourney, ...applicants[mobileNo]?.journey});

export const kuaOf = (mobileNo: string) => ({
  firstName: 'Anita',
  lastName: 'Sharma',
  gender: 'F',
  dateOfBirth: '1988-04-12',
  careOf: 'D/O Mohan Sharma',
  house: '14',
  street: 'Janpath',
  locality: 'Connaught Place',
  landMark: 'Near the post office',
  city: 'New Delhi',
  district: 'New Delhi',
  state: 'Delhi',
  pinCode: '110001',
  photo: portrait,
  ...applicants[mobileNo]?.kua,
});

/**
 * The applicant's own values come last and win: a `pan` of `{fatherName: 'NA'}` replaces the
 * father's name and leaves the birth date alone.
 */
export const panOf = (mobileNo: string) => ({
  dob: '1988-04-12',
  fatherName: 'Mohan Sharma',
  aadhaarLinked: true,
  ...applicants[mobileNo]?.pan,
});

/**
 * `applicationOf` strips this prefix again, so the two must change together.
 */
export const appIdOf = (mobileNo: string) => `CA${mobileNo}`;

const applications = remember('current accounts', (): Record<string, Application> => ({}));

/** Finds the application that a request names, and creates it if there is none: scenes skip the login. */
export function applicationOf({at, query, headers, body}: BankRequest, session: Session): Application {
  // The first place that holds a value decides: path, query, body, then header. `CA9000000690` and
  // `9000000690` lead to the same application, since the prefix is removed before the lookup.
  const named = at.appId ?? query.appId ?? body.caOnbId ?? headers.customerhandlenumber ?? '';
  const mobileNo = named.replace(/^CA/, '');
  const all = applications(session);
  all[mobileNo] ??= {
    mobileNo,
    appId: appIdOf(mobileNo),
    documents: [],
    isOpen: false,
    aadhaarType: 'AADHAAR',
    documentReads: 0,
    isPanCorrected: false,
    stateReads: 0,
    isAuthenticated: false,
    isRefunded: false,
  };
  // Hands out the stored object itself, so what one step changes on it is there for the next.
  return all[mobileNo];
}
