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
  // Beside a locality the landmark is not sent.
  if (locality || landMark) return [locality || landMark, record, ''];
  return [addressLine1, '', ''];
}

/** The parts of an e-KYC address as the three lines that the bank keeps. */
export function addressLines(kyc: KuaDetails) {
  const [addressLine1, second, third] = compose(kyc);
  return {addressLine1, addressLine2: second || third, addressLine3: second ? third : ''};
}
