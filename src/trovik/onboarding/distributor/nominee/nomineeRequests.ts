import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {sessionExpire} from '../../../core/requests/onboardingRequests';
import {listOf} from '../../../core/requests/replies';
import {CommonConst} from '../../../texts/CommonConst';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import type {Place} from '../../common/address/pincodeRequests';
import type {Saved} from '../../common/form/form';
import {isAccepted, reasonOf, runRequest} from '../../common/service/runRequest';
import type {OptionRow} from '../../common/widgets/AppDropdown';
import {currentApplication} from '../application';
import type {Nominee} from './nomineeForm';

const getRelations = () =>
  runRequest<{staticData?: {relationship?: OptionRow[]}}>({
    endpoint: 'getRelationshipData',
    onRefusal: 'silence',
  });

const getNomineeDetails = () =>
  runRequest<{nomineeData?: Saved<Nominee>}>({
    endpoint: 'getNomineeDetails',
    id: currentApplication().appId,
    onRefusal: 'silence',
  });

/** A failure is told only when both reads have ended: its popup would uncover the form while the other still runs. */
export async function readNominee() {
  const [list, saved] = await Promise.all([getRelations(), getNomineeDetails()]);
  const failure = [saved, list].find(({end}) => end === 'refused' || end === 'lost');
  if (failure && list.end !== 'stopped' && saved.end !== 'stopped')
    onErrorHandler({message2: reasonOf(failure)});
  return {
    relations: list.end === 'accepted' ? listOf(list.data?.staticData?.relationship) : [],
    saved: saved.end === 'accepted' ? saved.data?.nomineeData : undefined,
  };
}

export const saveNomineeDetails = (nomineeData: Nominee) =>
  isAccepted({
    endpoint: 'saveNomineeDetails',
    body: {appId: currentApplication().appId, nomineeData},
    encrypted: true,
  });

/** No popup for a PIN code that isn't known: its field says so. */
export async function getAddress(pin: string): Promise<Place | undefined> {
  const {end, meta, data} = await runRequest<Place>({endpoint: 'getAddress', id: pin, onRefusal: 'silence'});
  if (String(meta?.status) === '1' && meta?.code === OnboardingConst.SESSION_EXPIRE_CODE) {
    sessionExpire(CommonConst.SESSION_EXPIRED);
  }
  return (end === 'accepted' && data) || undefined;
}
