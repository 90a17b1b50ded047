import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {isAnswered, type Outcome} from '@/trovik/core/requests/outcome';
import {listOf} from '@/trovik/core/requests/replies';
import {sessionExpire} from '@/trovik/core/requests/sessionExpiry';
import {type Place, placeOf} from '@/trovik/onboarding/common/address/pincodeRequests';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {isAccepted, runQuietly} from '@/trovik/onboarding/common/service/runRequest';
import type {Need} from '@/trovik/onboarding/common/steps/useStepData';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication} from '../application';
import type {Nominee} from './nomineeForm';

const getRelations = (signal: AbortSignal) =>
  runQuietly<{staticData?: {relationship?: OptionRow[]}}>({endpoint: 'getRelationshipData', signal});

const getNomineeDetails = (signal: AbortSignal) =>
  runQuietly<{nomineeData?: Saved<Nominee>}>({
    endpoint: 'getNomineeDetails',
    id: currentApplication().appId,
    signal,
  });

export interface NomineeData {
  relations: OptionRow[];
  /** Empty if the bank has no nominee yet. */
  saved: Saved<Nominee>;
}

/**
 * Reads the relationships and the saved nominee. A failure is told only when both have ended: the popup switches the
 * loader off, while the other read may still run.
 */
export async function readNominee(
  need: Need<NomineeData>,
  isRelationChosen: () => boolean,
  onSaved: (nominee: Saved<Nominee>) => void,
) {
  const outcomes: Outcome[] = [];
  await Promise.all([
    need(
      ['relations'],
      async signal => {
        const outcome = await getRelations(signal);
        outcomes.push(outcome);
        const lists = outcome.end === 'accepted' ? outcome.value?.staticData : undefined;
        return isAnswered(outcome) ? {relations: listOf(lists?.relationship)} : undefined;
      },
      isRelationChosen,
    ),
    need(['saved'], async signal => {
      const outcome = await getNomineeDetails(signal);
      outcomes.push(outcome);
      const saved = outcome.end === 'accepted' ? outcome.value?.nomineeData : undefined;
      if (saved) onSaved(saved);
      return isAnswered(outcome) ? {saved: saved ?? {}} : undefined;
    }),
  ]);
  const failure = outcomes.find(({message}) => message);
  if (failure && !outcomes.some(({end}) => end === 'stopped')) onErrorHandler({message2: failure.message});
}

export const saveNomineeDetails = (nomineeData: Nominee) =>
  isAccepted({
    endpoint: 'saveNomineeDetails',
    body: {appId: currentApplication().appId, nomineeData},
    encrypted: true,
  });

/**
 * Shows no popup, except for an expired session. The field says if the PIN code isn't known, and after a lost reply
 * "Proceed" asks again.
 */
export async function getAddress(pin: string) {
  const outcome = await runQuietly<Place>({endpoint: 'getAddress', id: pin});
  if (outcome.end === 'refused' && outcome.code === OnboardingConst.SESSION_EXPIRE_CODE) {
    sessionExpire(CommonConst.SESSION_EXPIRED);
  }
  return placeOf(outcome) ?? null;
}
