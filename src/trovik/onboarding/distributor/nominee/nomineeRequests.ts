import {sessionExpire} from '../../../core/requests/onboardingRequests';
import {listOf} from '../../../core/requests/replies';
import {CommonConst} from '../../../texts/CommonConst';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import type {Place} from '../../common/address/pincodeRequests';
import type {Saved} from '../../common/form/form';
import {fetchData, isAccepted, runRequest} from '../../common/service/runRequest';
import type {OptionRow} from '../../common/widgets/AppDropdown';
import {currentApplication} from '../application';
import type {Nominee} from './nomineeForm';

export async function getRelations(): Promise<OptionRow[]> {
  const data = await fetchData<{staticData: {relationship?: OptionRow[]}}>({endpoint: 'getRelationshipData'});
  return listOf(data?.staticData?.relationship);
}

export async function getNomineeDetails() {
  const data = await fetchData<{nomineeData: Saved<Nominee>}>({
    endpoint: 'getNomineeDetails',
    id: currentApplication().appId,
  });
  return data?.nomineeData;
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
