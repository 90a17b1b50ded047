// The contents of the review's sections. A section shows nothing if its record wasn't read.
import {StyleSheet} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {Link} from '@/shared/ui/Link';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {useSkin} from '@/shared/ui/skin';
import {Txt} from '@/shared/ui/Txt';
import type {BusinessProfile} from '@/trovik/core/state/areas/currentAccountDetails';
import {useAppState} from '@/trovik/core/state/store';
import {type SummaryRow, SummaryRows} from '@/trovik/onboarding/common/summary/SummaryRows';
import {Cont} from '../common/tables/Cont';
import {formatDate} from './formatDate';
import type {Application, PersonRecord, ProfileRecord} from './reviewRequests';

/** Both numbers are masked. */
export interface DocumentsRecord {
  pan_num?: string;
  aadhaar_num?: string;
  aadhaar_Num_Error?: string;
}

interface Editable {
  onEdit: () => void;
}

function EditableRows<Data>({rows, data, onEdit}: Editable & {rows: SummaryRow<Data>[]; data?: Data}) {
  if (!data) return null;
  return (
    <>
      <Row align="flex-start">
        <Column fill>
          <SummaryRows rows={rows.slice(0, 1)} data={data} />
        </Column>
        <Link title={Cont.EDIT_TEXT} onPress={onEdit} style={styles.edit} />
      </Row>
      <SummaryRows rows={rows.slice(1)} data={data} />
    </>
  );
}

export function AccountChild() {
  const kua = useAppState('caBiometricKUA');
  const login = useAppState('caLogin');
  return (
    <>
      <Detail
        label={Cont.ACCOUNT_NAME}
        value={kua && [kua.firstName, kua.middleName, kua.lastName].join(' ')}
      />
      <Detail label={Cont.MOBILE_NUMBER} value={Cont.COUNTRY_CODE + (login?.merchantNumber ?? '')} />
    </>
  );
}

export function DocumentChild({
  pan_num,
  aadhaar_num = Cont.fullMaskedAadhaar,
  aadhaar_Num_Error,
}: DocumentsRecord) {
  const {moods} = useSkin();
  return (
    <>
      <Column gap={4}>
        <Detail label={Cont.AADHAR_NUMBER} value={aadhaar_num} />
        {!!aadhaar_Num_Error && (
          <Txt size={12} color={moods.warning.ink}>
            {aadhaar_Num_Error}
          </Txt>
        )}
      </Column>
      <Detail label={Cont.PAN_NUMBER} value={pan_num} />
    </>
  );
}

const basicRows: SummaryRow<ProfileRecord>[] = [
  [[Cont.GENDER, 'gender']],
  [[Cont.DOB, 'dateOfBirth']],
  [[Cont.ADDRESS_L, ({registeredAddress: at}) => at && [at.line1, at.line2, at.line3].join(', ')]],
  [[Cont.CITY, ({registeredAddress}) => registeredAddress?.city]],
  [[Cont.STATE, ({registeredAddress}) => registeredAddress?.state]],
  [[Cont.PIN_CODE, ({registeredAddress}) => registeredAddress?.zip]],
  [[Cont.FATHER_NAME_L, 'fatherOrHusbandName']],
  [[Cont.MARITAL_STATUS, 'maritalStatus']],
  [[Cont.EDUCATION_QUALIFICATION, 'educationLevel']],
];

export const BasicChild = ({profile, onEdit}: Editable & Pick<Application, 'profile'>) => (
  <EditableRows rows={basicRows} data={profile} onEdit={onEdit} />
);

const corrAddressRows: SummaryRow<ProfileRecord>[] = [
  [[Cont.CORR_SHOP_ADDRESS_1, ({corrAddress: at}) => at && [at.line1, at.line2].join(', ')]],
  [[Cont.CORR_LANDMARK, ({corrAddress}) => corrAddress?.line3]],
  [[Cont.PIN_CODE, ({corrAddress}) => corrAddress?.zip]],
  [[Cont.DISTRICT, ({corrAddress}) => corrAddress?.district]],
  [[Cont.CITY, ({corrAddress}) => corrAddress?.city]],
  [[Cont.STATE, ({corrAddress}) => corrAddress?.state]],
];

export const CorrAddressChild = ({profile, onEdit}: Editable & Pick<Application, 'profile'>) => (
  <EditableRows rows={corrAddressRows} data={profile} onEdit={onEdit} />
);

export function BusinessDocumentChild() {
  const documents = useAppState('caBusinessDocument');
  return [Cont.DOCUMENT1, Cont.DOCUMENT2].map((label, index) => (
    <Column key={label} gap={0}>
      <Detail label={label} value={documents[index]?.docType} />
      <Txt>{documents[index]?.docNumber}</Txt>
    </Column>
  ));
}

const emailRow: SummaryRow<Partial<BusinessProfile>> = [[Cont.EMAIL_ID, 'emailId']];

const businessRows: SummaryRow<Partial<BusinessProfile>>[] = [
  [[Cont.NATURE_OF_BUSINESS, 'natureOfBusiness']],
  [[Cont.BUSINESS_FIRM_NAME, 'firmName']],
  [[Cont.ANNUAL_INCOME, 'annualIncome']],
  [[Cont.NET_WORTH, 'netWorth']],
  [[Cont.OCCUPATION, 'occupation']],
  [[Cont.SOURCE_OF_FUNDS, 'sourceOfFunds']],
  [[Cont.TRANSACTION_TYPE, 'transactionType']],
  [[Cont.ANNUAL_TURNOVER, 'annualTurnover']],
  [[Cont.EXPT_CR_DR_IN_ACC, 'expectedCreditAndDebit']],
  [[Cont.OFFICE_OWNERSHIP, 'officeOwnership']],
  [[Cont.NO_YEARS_IN_BUSINESS, 'yearsInBusiness']],
];

export const BusinessChild = ({business, onEdit}: Editable & Pick<Application, 'business'>) => (
  <EditableRows
    rows={business?.emailId ? [emailRow, ...businessRows] : businessRows}
    data={business}
    onEdit={onEdit}
  />
);

const personRows = <Role extends string>(
  role: Role,
  name: string,
  relation: string,
): SummaryRow<PersonRecord<Role>>[] => [
  [[name, person => person[`${role}Name`]]],
  [[relation, person => person[`${role}Relationship`]]],
  [[Cont.DOB, person => formatDate(person[`${role}Dob`])]],
  [[Cont.ADDRESS_L, person => person[`${role}Address1`]]],
  [
    [Cont.CITY, person => person[`${role}City`]],
    [Cont.STATE, person => person[`${role}State`]],
  ],
  [[Cont.PIN_CODE, person => person[`${role}Zip`]]],
];

const nomineeRows = personRows('nominee', Cont.NOMINEE_NAME, Cont.NOMINEE_RELATION);
const guardianRows = personRows('guardian', Cont.GUARDIAN_NAME, Cont.GUARDIAN_RELATION);

export function NominationChild({
  nominee,
  guardian,
  onEdit,
}: Editable & Pick<Application, 'nominee' | 'guardian'>) {
  if (!nominee?.nomineeName) return <Txt weight="bold">{Cont.NOMINEE_NOT_DECLARED}</Txt>;
  return (
    <>
      <EditableRows rows={nomineeRows} data={nominee} onEdit={onEdit} />
      {!!guardian?.guardianName && (
        <>
          <Divider />
          <SummaryRows rows={guardianRows} data={guardian} />
        </>
      )}
    </>
  );
}

// The link's touch area is higher than a row, so it extends into the gaps above and below.
const styles = StyleSheet.create({edit: {justifyContent: 'flex-end', marginVertical: -8}});
