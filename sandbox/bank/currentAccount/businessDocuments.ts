// The documents that prove a business, and what their verification fetches.
import {ok, type Reply} from '../reply';
import type {BankRequest} from '../request';
import type {Application} from './applicant';

/**
 * Keyed by `docType`. A type that isn't listed is still recorded, with `docAuxiliaryInfo`
 * undefined. The distance is text for GST but a number for the other two, so a reader has to cope
 * with both.
 */
const fetchedFor: Record<string, object> = {
  GST: {
    PAN_TO_GST_DETAILS: {
      distanceFromOnbLocInKms: '0.4',
      result: {
        gstnRecords: [{emailId: 'accounts@sharmastores.example'}],
        gstnDetailed: [
          {
            tradeNameOfBusiness: 'Sharma General Stores',
            principalPlaceSplitAddress: {addressLine: 'Shop 14, Central Market, Lajpat Nagar'},
          },
        ],
      },
    },
  },
  UDYAM: {
    UDYAM_REGISTRATION_DETAILS: {
      distanceFromOnbLocInKms: 1.2,
      result: {
        generalInfo: {nameOfEnterprise: 'Sharma Traders'},
        officialAddressOfEnterprise: {
          flatDoorBlockNo: '22',
          nameOfPremisesBuilding: 'Gupta Complex',
          villageTown: 'Bhogal',
          block: 'B',
          roadStreetLane: 'Bazaar Lane',
        },
      },
    },
  },
  SNEC: {
    SNEC_FETCH: {
      distanceFromOnbLocInKms: 3,
      result: {establishmentName: 'Sharma and Sons', splitAddress: {addressLine: '5, Ring Road'}},
    },
  },
};

/**
 * Asks only for `documents`, so a caller can pass any object that has such a list.
 */
export function addBusinessDocument(
  application: Pick<Application, 'documents'>,
  busDocRef: string,
  docType: string,
): void {
  // A document sent again under the same reference replaces the earlier one and moves to the end.
  // The list is built anew, so an array taken from the application before stays as it was.
  application.documents = [
    ...application.documents.filter(document => document.busDocRef !== busDocRef),
    {docType, docStatus: '4080', busDocRef, docAuxiliaryInfo: fetchedFor[docType]},
  ];
}

/** The codes of refused documents, by the last digits of the document's number. */
const refusals: Record<string, string> = {'0000': '4082', '1111': '4086', '9999': '4094'};

export function verifyBusinessDocument(application: Application, {headers, body}: BankRequest): Reply {
  // The tester chooses the outcome by the last four characters: a number ending in 1111 is
  // answered with code 4086.
  const ending = body.docNumber.slice(-4);
  // Returns before anything is recorded, so a refused document leaves the application's list
  // untouched.
  if (ending in refusals) return {body: {meta: {status: 1, code: refusals[ending]}, data: {}}};
  addBusinessDocument(application, headers.busdocref, body.docType);
  // An ending of 2222 changes only the code of the reply to 4093: the document has been recorded
  // by then, with status 4080.
  return ok({}, {code: ending === '2222' ? '4093' : '4080'});
}
