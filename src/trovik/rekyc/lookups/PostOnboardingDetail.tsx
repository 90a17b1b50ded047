import {asText} from '@/shared/asSent';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {isString} from '@/trovik/core/validators';
import {formatDateTime} from '@/trovik/onboarding/common/dates';
import {DisclaimerView} from '@/trovik/onboarding/common/widgets/DisclaimerView';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {ApplicationStatus, type StageCells} from './ApplicationStatus';
import {type ApplicationStatusRecord, getApplicationStatus, type StageName} from './statusRequests';
import {useLookup} from './useLookup';

const stages: [name: StageName, label: string][] = [
  ['panAadhaarNameMatch', text.LABEL_PAN_NAME],
  ['officePhotoVerification', text.LABEL_PHOTO_VERIFICATION],
  ['documentVerification', text.LABEL_DOCUMENT_VERIFICATION],
  ['securityDepositVerification', text.LABEL_SECURITY_DEPOSIT_VERIFICATION],
  ['finalOnboarding', text.LABEL_FINAL_ONB],
];

const UNKNOWN = '-';

const placeholder: ApplicationStatusRecord = {
  name: UNKNOWN,
  applicationStatus: UNKNOWN,
  appType: UNKNOWN,
  ...Object.fromEntries(stages.map(([name]) => [name, {timeStamp: ''}])),
};

const timeOf = (time?: string | number | null) =>
  time == null ? '' : formatDateTime(time, 'DD/MM/YY hh:mm a');

function kindOf(appType?: string | null): string {
  if (!appType || appType === UNKNOWN) return appType ?? '';
  return appType === text.DIST_ONB ? text.DISTRIBUTOR_ONB : text.DISTRIBUTOR_REKYC;
}

/** The status of a distributor's application. */
export function PostOnboardingDetail({route}: ScreenProps<'postOnboardingDetail'>) {
  const {record, hasNoData} = useLookup(getApplicationStatus, route.params.mobileNo, placeholder);
  const {name, applicationStatus, submittedDateTime: submitted, appType} = record;
  const rows = stages.map(
    ([stage, label]): StageCells => [label, asText(record[stage]?.status), timeOf(record[stage]?.timeStamp)],
  );
  return (
    <ApplicationStatus
      name={asText(name)}
      facts={[
        [text.APPLICATION_STATUS, asText(applicationStatus)],
        [text.DATE_TIME, submitted && isString(submitted) ? timeOf(submitted) : ''],
        [text.APP_TYPE_LABEL, kindOf(appType)],
      ]}
      stages={hasNoData ? undefined : rows}
      note={<DisclaimerView title="" message={text.NOTE_POST_ONB} />}
    />
  );
}
