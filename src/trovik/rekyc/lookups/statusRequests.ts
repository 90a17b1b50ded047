import {recordsIn} from '@/shared/asSent';
import type {ToldOutcome} from '@/trovik/core/requests/outcome';
import {agentNumber, setAppType} from '@/trovik/core/session';
import type {RetailerStatusRecord} from '@/trovik/core/state/areas/rekyc';
import {runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

/** Returns null if the bank has no record, and undefined if it didn't answer. */
export type Lookup<Found> = (mobileNo: string) => Promise<Found | null | undefined>;

/** A refusal may contain a record, too. Without a connection, the screen says that there is none. */
const recordOf = <Data>({end, value}: ToldOutcome<Data>) =>
  end === 'lost' || end === 'stopped' ? undefined : (value ?? null);

interface ApplicationStage {
  status?: string | number | null;
  timeStamp?: string | number | null;
}

export type StageName =
  | 'panAadhaarNameMatch'
  | 'officePhotoVerification'
  | 'documentVerification'
  | 'securityDepositVerification'
  | 'finalOnboarding';

export interface ApplicationStatusRecord extends Partial<Record<StageName, ApplicationStage | null>> {
  name?: string | null;
  submittedDateTime?: string | number | null;
  applicationStatus?: string | null;
  appType?: string | null;
}

export const getApplicationStatus: Lookup<ApplicationStatusRecord> = async id => {
  // Later requests send this app type too, until an onboarding flow ends.
  setAppType(OnboardingConst.DIST_ONB);
  return recordOf(
    await runRequest<ApplicationStatusRecord>({
      endpoint: 'getApplicationStatus',
      id,
      headers: {customerHandleNumber: id},
      encrypted: true,
      locates: true,
    }),
  );
};

const retailerLookup =
  (endpoint: 'getShopAddressStatus' | 'getRekycStatus'): Lookup<RetailerStatusRecord> =>
  async retailerNumber => {
    const data = recordOf(
      await runRequest<{retailers?: RetailerStatusRecord[] | null}>({
        endpoint,
        headers: {mobileNumber: agentNumber()},
        body: {retailerNumber},
        encrypted: true,
        retailer: true,
        locates: true,
      }),
    );
    return data && (recordsIn(data.retailers).at(0) ?? null);
  };

export const getShopAddressStatus = retailerLookup('getShopAddressStatus');
export const getRekycStatus = retailerLookup('getRekycStatus');
