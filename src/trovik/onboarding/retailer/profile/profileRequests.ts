import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';
import {listOf} from '@/trovik/core/requests/replies';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {currentApplication} from '../application';
import {get, getStaticData, postToCustomer} from '../retailerRequests';
import type {CustomerDetail} from './customerDetail';

export async function getCustomerDetail(signal: AbortSignal): Promise<CustomerDetail | undefined> {
  const data = await get<{customerDetail?: CustomerDetail | null}>('RET_GET_RET_PROFILE_DETAILS', {
    suffix: `appId/${currentApplication().appId}`,
    signal,
  });
  if (data && !data.customerDetail) getAPITechnicalError();
  return data?.customerDetail ?? undefined;
}

/** One entry of each list. The entry's text has the same name as the list. */
export interface BusinessProfile {
  language: {languageId: string | number; language: string};
  natureOfBusiness: {natureOfBusinessId: string | number; natureOfBusiness: string};
  tentureOfBusiness: {tentureId: string | number; tentureOfBusiness: string};
}

export type BusinessLists = {[Name in keyof BusinessProfile]: BusinessProfile[Name][]};

export async function getBusinessLists(signal: AbortSignal): Promise<BusinessLists | undefined> {
  const data = await getStaticData<Partial<BusinessLists>>(
    ['languages', 'natureOfBusinesses', 'tentureOfBusinesses'],
    '*/*',
    signal,
  );
  return (
    data && {
      language: listOf(data.language),
      natureOfBusiness: listOf(data.natureOfBusiness),
      tentureOfBusiness: listOf(data.tentureOfBusiness),
    }
  );
}

export function saveBusinessProfile(profile: BusinessProfile, signal: AbortSignal) {
  const {appId, mobileNo} = currentApplication();
  const {natureOfBusinessId, natureOfBusiness} = profile.natureOfBusiness;
  const {language, languageId} = profile.language;
  const {tentureId, tentureOfBusiness} = profile.tentureOfBusiness;
  return postToCustomer('/business-profile', {
    headers: {appType: MessageConst.APP_TYPE_VALUE, mobileNumber: mobileNo},
    body: {
      meta: {appId},
      data: {
        natureOfBusinessId,
        natureOfBusiness,
        netWorth: '5cr',
        language,
        languageId,
        tentureId,
        tentureOfBusiness,
      },
    },
    signal,
  });
}
