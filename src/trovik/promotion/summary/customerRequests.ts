import {asHeaders, type GeoPosition} from '@/trovik/core/phone/positionHolder';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {agentNumber} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {Place} from '../place';
import {deviceHeaders, newFeSessionId} from '../service/fseHeaders';
import {getFseOnbApiUrl} from '../service/getFseOnbApiUrl';

/** What the summary remembers of its attempts to create the customer. */
export interface CustomerCreation {
  /** The bank has accepted a customer, or may have: its answer was lost. */
  mayHaveWorked?: boolean;
}

/** `place` is what the applicant has reviewed, `position` is where the phone is now. */
export async function createCustomer(
  place: Place,
  position: GeoPosition,
  creation: CustomerCreation,
): Promise<boolean> {
  const state = store.getState();
  const {end} = await initiateAPICall({
    url: getFseOnbApiUrl('FSE_CUSTOMER_CREATE'),
    headers: deviceHeaders(
      {apptype: CommonConst.PRM_FSE, feSessionId: newFeSessionId()},
      asHeaders(position),
    ),
    payload: {
      appId: state.fseAppId,
      mobileNumber: agentNumber(),
      careOf: state.fatherName,
      languageId: state.selectedLanguageId,
      communicationAddressLine1: state.distributorOfficeAddress,
      communicationAddressLine2: place.address,
      landmark: state.distributorOfficeLandmark,
      district: state.distributorOfficeDistrict,
      pincode: place.pincode,
      city: state.saveFseCircleDetails?.city ?? '',
      state: state.saveFseCircleDetails?.state ?? '',
    },
    whenIdle: 'FSE customer',
  });
  // A refusal doesn't set it to false: it may mean that an earlier attempt has worked.
  if (end === 'accepted' || end === 'lost') creation.mayHaveWorked = true;
  return end === 'accepted';
}
