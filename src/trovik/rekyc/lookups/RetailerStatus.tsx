import {asText, recordsIn} from '@/shared/asSent';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import type {RetailerStatusRecord} from '@/trovik/core/state/areas/rekyc';
import {isString} from '@/trovik/core/validators';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {ApplicationStatus, type StageCells} from './ApplicationStatus';
import {getRekycStatus, getShopAddressStatus, type Lookup} from './statusRequests';
import {useLookup} from './useLookup';

const placeholder: RetailerStatusRecord = {name: '-', state: [{dateTime: ''}]};

function RetailerStatus({lookUp, mobileNo}: {lookUp: Lookup<RetailerStatusRecord>; mobileNo: string}) {
  const {record, hasNoData} = useLookup(lookUp, mobileNo, placeholder);
  const {name, onboardingDate: date, onboardingTime: time, state} = record;
  const rows = recordsIn(state).map(
    ({key, status, dateTime}): StageCells => [asText(key), asText(status), asText(dateTime ?? 'NA')],
  );
  return (
    <ApplicationStatus
      name={asText(name)}
      facts={[[OnboardingConst.DATE_TIME, date && isString(date) ? `${date} ${asText(time)}` : '']]}
      stages={hasNoData ? undefined : rows}
    />
  );
}

export const PostShopUpdateSummary = ({route}: ScreenProps<'postShopUpdate'>) => (
  <RetailerStatus lookUp={getShopAddressStatus} mobileNo={route.params.mobileNo} />
);

export const PostRekycSummary = ({route}: ScreenProps<'postRekycSummary'>) => (
  <RetailerStatus lookUp={getRekycStatus} mobileNo={route.params.mobileNo} />
);
