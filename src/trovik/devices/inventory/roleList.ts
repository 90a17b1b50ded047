import type {InventoryUser, RoleCount} from '../deviceRecords';

/** The parameters of the screen that lists the people of each role. */
export interface RoleListParams {
  /** The role to begin with. */
  item?: RoleCount;
  /** The title, which also says which devices are counted. */
  selectedDevices: string;
  /** The line under the title. */
  cardType: string;
  roleData: RoleCount[];
  userData: InventoryUser & {selfDeviceCount?: number};
}

export const firstRoleOf = ({item, roleData}: RoleListParams) => item?.role || roleData[0]?.role || '';

/** The role to begin with comes first, the others keep their order. */
export function roleTabsOf(params: RoleListParams): RoleCount[] {
  const first = params.roleData.find(({role}) => role === firstRoleOf(params));
  return first ? [first, ...params.roleData.filter(entry => entry !== first)] : params.roleData;
}
