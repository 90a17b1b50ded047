// The rows of each card of the summary.

import {formatDateTime} from '@/trovik/onboarding/common/dates';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import type {SummaryRow} from '@/trovik/onboarding/common/summary/SummaryRows';
import {showGender} from '@/trovik/onboarding/common/summary/showGender';
import {StateMark} from '@/trovik/onboarding/common/widgets/StateMark';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import type {Deposit} from '../deposit/depositForm';
import type {Nominee} from '../nominee/nomineeForm';
import type {Office} from '../office/officeForm';
import type {Account} from '../settlement/settlementForm';
import type {SummaryProfile} from './summaryRequests';

export const profileRows: SummaryRow<SummaryProfile>[] = [
  [[text.FULL_NAME, 'name']],
  [[text.FATHERS_NAME, 'fatherName']],
  [
    [text.DATE_OF_BIRTH, ({dateOfBirth}) => formatDateTime(dateOfBirth, 'DD/MM/YYYY')],
    [text.GENDER, ({gender}) => showGender(gender)],
  ],
  [
    [text.LEGAL_ENTITY, 'legalEntity'],
    [text.ALTERNATE_MOBILE_NUMBER, 'alternateMobNumber'],
  ],
  [[text.PERMANENT_ADDRESS, 'permanentAddress']],
  {
    cells: [[text.EMAIL_ID, 'emailId']],
    mark: ({emailVerify}) =>
      emailVerify === true ? (
        <StateMark text={text.VERIFIED_TEXT} />
      ) : (
        <StateMark text={text.NOT_VERIFIED_TEXT} isBad />
      ),
  },
  [
    [text.PAN_NUMBER, 'panNumber'],
    [text.GST_NUMBER, 'gstNumber'],
  ],
  [
    [text.DIST_LANGUAGE, 'language'],
    [text.EDUCATION_QUALIFICATION, 'educationQualification'],
  ],
  [
    [text.NATURE_OF_BUSSINESS, 'natureOfBusiness'],
    [text.ANNUAL_TURNOVER, 'annualTurnover'],
  ],
  [[text.SOURCE_OF_INCOME, 'sourceOfIncome']],
];

export const officeRows: SummaryRow<Saved<Office>>[] = [
  [[text.OFFICE_NAME, 'officeName']],
  [[text.OFFICE_ADDRESS, 'officeAddress1']],
  [
    [text.LANDMARK, 'landMark'],
    [text.DISTRICT, 'district'],
  ],
  [
    [text.PIN_CODE, 'pincode'],
    [text.CITY, 'city'],
  ],
  [[text.STATE, 'state']],
];

export const nomineeRows: SummaryRow<Saved<Nominee>>[] = [
  [
    [text.NAME, 'nomineeName'],
    [text.RELATIONSHIP, 'nomineeRel'],
  ],
  [[text.DATE_OF_BIRTH, ({dob}) => dob && formatDateTime(dob, 'DD/MM/YYYY')]],
  [[text.FLAT_NO, 'nomineeAddr1']],
  [
    [text.STREET_NO, 'nomineeAddr2'],
    [text.LANDMARK, 'nomineeAddr3'],
  ],
  [
    [text.DISTRICT, 'nomineeDistrict'],
    [text.PIN_CODE, 'nomineePCode'],
  ],
  [
    [text.CITY, 'nomineeCity'],
    [text.STATE, 'nomineeState'],
  ],
];

export const settlementRows: SummaryRow<Saved<Account>>[] = [
  [
    [text.ACCOUNT_NAME, 'accountName'],
    [text.ACCOUNT_NUMBER, 'accountNumber'],
  ],
  [[text.IFSC_CODE, 'ifsCode']],
];

export const depositRows: SummaryRow<Saved<Deposit>>[] = [
  [
    [text.SECURITY_TYPE, 'securityType'],
    [text.SECURITY_AMOUNT, 'amount'],
  ],
  [
    [text.SENDER_NAME, 'senderName'],
    [text.RRN_OR_UTR, 'txnId'],
  ],
  [[text.MODE_OF_PAYMENT, 'paymentMode']],
];
