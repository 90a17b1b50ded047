import type {KuaDetails} from '@/trovik/core/state/areas/currentAccount';

const withComma = (part?: string | null) => (part ? `${part},` : '');

function compose({careOf, house, street, locality, landMark, addressLine1}: KuaDetails) {
  const record = addressLine1 ?? '';
  const area = locality ?? '';
  if (careOf)
    return [
      careOf,
      withComma(house) + withComma(street) + area,
      withComma(landMark) + (record === careOf ? '' : record),
    ];
  if (house)
    return [
      house,
      (street === house ? '' : withComma(street)) + area,
      (landMark === house ? '' : withComma(landMark)) + record,
    ];
  if (street) return [street, area, withComma(landMark) + record];
  // If there is a locality, the landmark isn't sent.
  if (locality || landMark) return [locality || landMark, record, ''];
  return [addressLine1, '', ''];
}

/** Makes the three lines that the bank keeps from the parts of an e-KYC address. */
export function addressLines(kyc: KuaDetails) {
  const [addressLine1, second, third] = compose(kyc);
  return {addressLine1, addressLine2: second || third, addressLine3: second ? third : ''};
}
