// The contents of the profile's three sections.
import {Cont} from '../constants/Cont';
import {type Address, type CustomerProfile, currentAccountOf} from '../state/customerProfile';

export type Content = [label: string, value: string | undefined][];

/** All current accounts of the bank have this IFSC. */
const OWN_IFSC = 'VTMB0000001';

const isGiven = (part?: string) => !!part && part !== 'NA';

/** Each part is followed by a comma, the last one too. */
const listed = (...parts: (string | undefined)[]) =>
  parts
    .filter(isGiven)
    .map(part => `${part}, `)
    .join('');

const getAddressFromMap = (address?: Address) =>
  listed(address?.line1, address?.line2, address?.line3, address?.city, address?.state, address?.zip);

export function accountContent(profile: CustomerProfile): Content {
  const account = currentAccountOf(profile);
  return [
    ['account name', `${profile.name?.firstName ?? ''} ${profile.name?.lastName ?? ''}`],
    ['account number', account?.accountNumber],
    ['account type', account?.product?.description],
    ['registered phone number', profile.mobileNumberMap?.PRIMARY],
    [Cont.IFSC_Code, OWN_IFSC],
    ['PAN Number', profile.pan],
    ['Email ID', profile.emailAddressMAp?.PRIMARY ?? Cont.Email_Id_not_provided],
  ];
}

export const addressContent = ({addressMap}: CustomerProfile): Content => [
  ['registered address', getAddressFromMap(addressMap?.permanentAddress)],
  ['communication address', getAddressFromMap(addressMap?.localAddress)],
];

export function nomineeContent({nominee}: CustomerProfile): Content {
  const {nomineeName, nomineeAddress1, nomineeAddress2, nomineeAddress3, nomineeCity} = nominee ?? {};
  const address =
    listed(nomineeAddress1, nomineeAddress2, nomineeAddress3) + (isGiven(nomineeCity) ? nomineeCity : '');
  return [
    ['nominee name', nomineeName || Cont.nominee_details_not_provided],
    ['nominee address', address || Cont.nominee_details_not_provided],
  ];
}
