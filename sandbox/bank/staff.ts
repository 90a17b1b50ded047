// Who reports to whom. Every lead who can sign in has the same three levels of people below them.
import {people} from './people';

export interface Member {
  userNo: string;
  userName: string;
  userType: string;
  circleName: string;
  userStatus: string;
  /** The number of the lead; none on the first level. */
  lead?: string;
}

const member = (
  id: number,
  userName: string,
  userType: string,
  circleName: string,
  lead?: number,
): Member => ({
  userNo: String(9000000200 + id),
  userName,
  userType,
  circleName,
  userStatus: 'A',
  lead: lead === undefined ? undefined : String(9000000200 + lead),
});

const firstNames = [
  'Amit',
  'Bhavna',
  'Chetan',
  'Divya',
  'Farhan',
  'Gita',
  'Harish',
  'Isha',
  'Jatin',
  'Kavya',
  'Lalit',
];
const promoters = (firstId: number, surname: string, circleName: string, lead?: number) =>
  firstNames.map((name, index) => member(firstId + index, `${name} ${surname}`, 'PR', circleName, lead));

export const staff: Member[] = [
  member(1, 'Meera Nair', 'ZM', 'Delhi'),
  member(2, 'Venkata Subramanya Lakshmi Narasimha Chakravarthy', 'CH', 'Uttar Pradesh (West)'),
  member(3, 'Pooja Bansal', 'Merchant_BDE', 'Delhi'),
  {...member(4, 'सुरेश कुमार यादव', 'TM', 'Haryana'), userStatus: 'I'},
  ...promoters(10, 'Singh', 'Haryana'),
  member(5, 'Rahul Joshi', 'TL', 'Delhi', 1),
  {...member(6, 'Sana Qureshi', 'TL', 'Delhi', 1), userStatus: 'T'},
  ...promoters(30, 'Kumar', 'Delhi', 5),
  ...promoters(50, 'Kumari', 'Delhi', 5),
];

export function reporteesOf(userNo: string): Member[] {
  const isLead = userNo in people && people[userNo].promoterType !== 'PR';
  return staff.filter(({lead}) => (lead ? lead === userNo : isLead));
}

export const everyoneBelow = (userNo: string): Member[] =>
  reporteesOf(userNo).flatMap(reportee => [reportee, ...everyoneBelow(reportee.userNo)]);
