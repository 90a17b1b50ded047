// The banks and their branches, for the IFSC finder of both roots.
import {ok, type Replies, refuse} from './reply';

/**
 * Both constants serve as bank codes in the list and as the switch for a special reply, so the
 * tester picks the case by picking the bank.
 */
const SLOW = 'SLOW';
const CLOSED = 'CLSD';

const banks = [
  {name: 'Narmada Valley Bank', bankCode: 'NRMV'},
  {name: 'Deccan Traders Bank', bankCode: 'DCTB'},
  {name: 'Vantor Payments Bank', bankCode: 'VTMB'},
  {name: 'Eastern Hills Urban and Rural Co-operative Bank (answers slowly)', bankCode: SLOW},
  {name: 'Old Harbour Bank (not listed)', bankCode: CLOSED},
];

const state = [
  {stateName: 'Maharashtra', stateCode: 'MH'},
  {stateName: 'Delhi', stateCode: 'DL'},
  {stateName: 'Karnataka', stateCode: 'KA'},
];

/**
 * The outer keys must match the `stateCode` values above, because the districts are looked up by
 * the state in the path.
 */
const districts: Record<string, Record<number, string>> = {
  DL: {11: 'South Delhi', 12: 'New Delhi'},
  KA: {21: 'Mysuru', 22: 'Bengaluru'},
  MH: {31: 'Pune', 32: 'Mumbai'},
};

/**
 * "Main Market" is there twice on purpose of the data's shape: only the IFSC tells the two apart,
 * in New Delhi NRMV0001202 and NRMV0001204.
 */
const branchNames = ['Station Road', 'Main Market', 'Civil Lines', 'Main Market'];

const BANKS = '/ca_banks/api/v1/banks';

export const bankDirectory: Replies = {
  [BANKS]: ok(banks),
  // A function rather than a fixed reply, since the outcome depends on the bank in the path: CLSD
  // is refused, SLOW gets a delay of 4000, the others 0.
  [`${BANKS}/{bank}/states`]: ({at: {bank}}) =>
    bank === CLOSED
      ? refuse('This bank has no branches.')
      : {...ok({state}), delay: bank === SLOW ? 4000 : 0},
  // Object keys are text, so `Number` restores the numeric id: `DL` gives 11 and 12.
  [`${BANKS}/{bank}/states/{state}/districts`]: ({at}) =>
    ok({district: Object.entries(districts[at.state]).map(([id, name]) => ({name, districtId: Number(id)}))}),
  // Tests and scenes use the IFSC of the first bank's first branch in New Delhi: NRMV0001201.
  [`${BANKS}/{bank}/states/{state}/districts/{district}/branches`]: ({at: {bank, district}}) =>
    ok({
      branches: branchNames.map((branchName, index) => ({
        branchName,
        ifsc: `${bank}000${district}0${index + 1}`,
      })),
    }),
};
