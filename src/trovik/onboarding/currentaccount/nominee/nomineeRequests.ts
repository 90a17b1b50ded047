// Each function that saves returns the failure to show. Here, unlike elsewhere, nothing means success.

import {track} from '@/shared/track';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {toIsoDate} from '@/trovik/onboarding/common/dates';
import {type Answers, consentPayload} from '../common/consents/answers';
import {postConsents} from '../common/consents/saveConsents';
import {failureFromContent} from '../common/content/failureFromContent';
import {fetchStateAndCity, type Place, saveCustomerRecord} from '../common/details/detailRequests';
import type {CaReply} from '../common/service/apiCall';
import {applicant} from '../common/service/applicant';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';
import type {Failure} from '../common/widgets/ErrorLines';
import type {Nomination} from './nomineeRules';
import {givenDeclarations, keepDeclarations, markNominationSaved} from './savedNominations';

const technical = (code: string) =>
  failureFromContent(Cont.nomineeDetailsError, Cont.somethingWentWrong, code);

/**
 * An accepted reply gives no failure. A refusal with status 1 shows the bank's own description, or
 * the noReason code if there is none. A lost reply has no description either and so takes the
 * noReason code too.
 */
function failureOf(reply: CaReply, codes: {unexpected: string; noReason: string}): Failure | undefined {
  if (reply.end === 'accepted') return undefined;
  // This comes before the description is read, so a refusal with status 2 and the text "Odd" shows
  // a code instead of that text. A refusal without meta lands here as well, as undefined is not 1.
  if (reply.end === 'refused' && reply.meta?.status !== 1) return technical(codes.unexpected);
  return reply.meta?.description ? {message: reply.meta.description} : technical(codes.noReason);
}

/**
 * There are three results: a place, a failure, or neither, which means that the pin code leads to
 * no place. For "11#/.." that third result comes back without a request.
 */
export async function lookUpPlace(pin: string): Promise<{place?: Place; failure?: Failure}> {
  // The pin code becomes part of a path.
  if (!/^\d+$/.test(pin)) return {};
  const {reply, place} = await fetchStateAndCity(pin, {
    start: FCont.CA_NOMINEE_DETAILS_FETCH_CITY_STATE_START,
  });
  // Either no reply came, or it is a gateway's error page.
  if (!reply.meta) return {failure: technical(Err.FE_145)};
  // Also reached when the bank refuses the pin code. The event marks an answer from the bank, not
  // a city that was found.
  track(FCont.CA_NOMINEE_DETAILS_FETCH_CITY_STATE_END);
  return {place};
}

const declarationEvents = {
  start: FCont.CA_NOMINEE_DETAILS_SAVE_NOMINEE_CONSENT_START,
  success: FCont.CA_NOMINEE_DETAILS_SAVE_NOMINEE_CONSENT_END,
};

const declarationFailure = (end: CaReply['end']): Failure | undefined =>
  end === 'accepted'
    ? undefined
    : failureFromContent(Cont.nomineeDetailsError, Cont.SOMETHINGWENTWRONG, Err.FE_143);

/**
 * The entries are remembered before the failure is made, so declarations whose reply was lost show
 * FE_143 and can still be withdrawn later. A refusal leaves what was remembered before as it is.
 */
export async function saveDeclarations(
  list: readonly ConsentRecord[],
  answers: Answers,
): Promise<Failure | undefined> {
  const {appId, mobileNumber} = applicant();
  const entries = consentPayload(list, answers, mobileNumber);
  const outcome = await postConsents(entries, declarationEvents);
  // Without a reply the bank may still have saved them.
  if (outcome !== 'refused') keepDeclarations(appId, entries);
  return declarationFailure(outcome);
}

/** Withdraws the declarations that there is no nominee. They must not stand beside one. */
export async function withdrawDeclarations(): Promise<Failure | undefined> {
  const {appId, mobileNumber} = applicant();
  // Only type and mode are remembered, so the mobile number is taken from the applicant again.
  const withdrawn = givenDeclarations(appId).map(({consentType, consentMode}) => ({
    mobileNumber,
    consentType,
    consent: false,
    consentMode,
  }));
  // With nothing to take back no request is sent, and this counts as success.
  if (withdrawn.length === 0) return undefined;
  const outcome = await postConsents(withdrawn, declarationEvents);
  // keepDeclarations drops entries whose consent is false, so an accepted withdrawal leaves an
  // empty list and the next call sends nothing. After any other outcome the list stays, and the
  // next call repeats the withdrawal.
  if (outcome === 'accepted') keepDeclarations(appId, withdrawn);
  return declarationFailure(outcome);
}

async function saveNomination(data: object): Promise<Failure | undefined> {
  // Read before the request, so the mark goes to the application that was saved, even if another
  // one is current when the reply comes.
  const {appId} = applicant();
  const reply = await saveCustomerRecord({
    path: URL.SAVE_NOMINEE,
    data,
    start: FCont.CA_NOMINEE_DETAILS_SAVE_NOMINEE_START,
    success: FCont.CA_NOMINEE_DETAILS_SAVE_NOMINEE_END,
  });
  // Without a reply from the bank itself, the nominee may still have been saved.
  if (reply.end === 'accepted' || !reply.meta) markNominationSaved(appId);
  return failureOf(reply, {unexpected: Err.FE_146, noReason: Err.FE_147});
}

export const saveNominee = (values: Nomination) =>
  saveNomination({
    nomineeName: values.name,
    nomineeFname: values.name,
    nomineeRelationship: values.nomineeRelation,
    nomineeDob: toIsoDate(values.nomineeDob),
    nomineeAddress1: values.nomineeAdd,
    nomineeState: values.nomineeState,
    nomineeCity: values.nomineeCity,
    nomineeZip: values.nomineePincode,
  });

/**
 * Uses the same path as a nominee, but the body has just this one entry.
 */
export const saveNoNominee = () => saveNomination({isNomineeProvided: Cont.NOMINEE_NO});

/**
 * Sets no mark. If only the guardian's reply is lost, it is the mark from saveNominee that lets a
 * later "No" remove the nominee.
 */
export async function saveGuardian(values: Nomination): Promise<Failure | undefined> {
  const reply = await saveCustomerRecord({
    path: URL.SAVE_GUARDIAN,
    data: {
      guardianName: values.gaurdianName,
      guardianFname: values.gaurdianName,
      guardianRelationship: values.gaurdianRelation,
      guardianAddress1: values.gaurdianAdd,
      guardianState: values.gaurdianState,
      guardianCity: values.gaurdianCity,
      guardianZip: values.gaurdianPin,
      guardianDob: toIsoDate(values.gaurdianDob),
    },
    start: FCont.CA_NOMINEE_DETAILS_SAVE_GUARDIAN_START,
    success: FCont.CA_NOMINEE_DETAILS_SAVE_GUARDIAN_END,
  });
  return failureOf(reply, {unexpected: Err.FE_148, noReason: Err.FE_149});
}
