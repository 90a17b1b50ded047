// What the earlier steps of a current account's opening have stored, for scenes and tests of the later steps.
import type {FieldAppState} from '@/trovik/core/state/state';
import {openGate} from '@/trovik/onboarding/currentaccount/common/service/requestGate';
import {consentGroup, errorMessageGroup} from '../bank/currentAccount/allContents';
import {appIdOf, journeyOf, kuaOf, panOf} from '../bank/currentAccount/applications';
import {currentAccountKeys} from '../host/modules/currentAccount';

interface Stage {
  state: Partial<FieldAppState>;
  prepare: () => Promise<void>;
}

const address = '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India';

export function afterLogin(mobileNo: string): Stage {
  const journey = journeyOf(mobileNo);
  return {
    state: {
      caSession: {token: `customer-${mobileNo}`, mobileNumber: mobileNo},
      caUserDetail: currentAccountKeys,
      caConsentPrismicRecord: consentGroup,
      caErrorPrismicRecord: errorMessageGroup,
      caPinCodeDetails: {
        latitude: 28.6304,
        longitude: 77.2177,
        address,
        officeAddress2: address,
        city: 'New Delhi',
        district: 'New Delhi',
        state: 'Delhi',
        pincode: '110001',
      },
      caAppId: appIdOf(mobileNo),
      caOnbFlowFlags: {
        caSolePropFlag: journey.solePropJourneyEnabled,
        caChargingFlag: journey.onbFeeCollectionRequired,
        caChargingBeforeAuaFlag: journey.chargeBeforeAccCreation,
        caIndividualValidateFlag: journey.indiShopVeriEnabled,
        caIndividualFlag: journey.individualJourneyEnabled,
      },
      caIsValidMerchant: journey.isValidMerchant,
    },
    async prepare() {
      openGate();
    },
  };
}

const withState = (stage: Stage, state: Stage['state']): Stage => ({
  ...stage,
  state: {...stage.state, ...state},
});

export const afterCaOtp = (mobileNo: string) =>
  withState(afterLogin(mobileNo), {
    caLogin: {merchantNumber: mobileNo, encryptedMobile: `encrypted-${mobileNo}`},
  });

export const afterDocuments = (mobileNo: string) =>
  withState(afterCaOtp(mobileNo), {
    caPanRecords: {panNo: '234K', panDocNo: 'pan-document'},
    caAadhaarRecords: {type: 'AADHAAR', aadharDocNo: 'aadhaar-document'},
  });

export const afterDocumentCheck = (mobileNo: string) =>
  withState(afterDocuments(mobileNo), {caAadhaardocNumber: 'vault-reference'});

export const afterEkyc = (mobileNo: string) =>
  withState(afterDocumentCheck(mobileNo), {caBiometricKUA: kuaOf(mobileNo), caBiometricPAN: panOf(mobileNo)});
