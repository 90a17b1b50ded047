import {useRef, useState} from 'react';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {listOf} from '@/trovik/core/requests/replies';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DeviceHolder} from '../deviceRecords';
import {fetchInventoryDetailsApi} from '../deviceRequests';
import type {FetchPage} from '../usePagedList';
import {firstRoleOf, type RoleListParams} from './roleList';

const USUAL_PAGE_SIZE = 10;

/** The selected role, and the function that loads the pages of its people. */
export function useRolePages(params: RoleListParams) {
  const {selectedDevices, userData} = params;
  const [role, select] = useState(firstRoleOf(params));
  /** With each page, the bank tells how long the next one may be. */
  const pageSize = useRef(USUAL_PAGE_SIZE);

  const fetchPage: FetchPage<DeviceHolder> = async (pageNumber, life) => {
    if (role === userData.designation) {
      const own = {
        name: userData.name,
        userType: userData.shortDesignation,
        devices: userData.selfDeviceCount,
      };
      return {rows: [own], pageCount: 1};
    }
    const page = await underLoader(async () => {
      const reply = await fetchInventoryDetailsApi({
        inventoryType:
          selectedDevices === CommonConst.INVENTORY_DEVICES
            ? CommonConst.ACCEPTED_KEY
            : CommonConst.ACTIVATED_KEY,
        selectionTab: role,
        pageNumber,
        pageSize: pageSize.current,
      });
      return reply && {...reply, rows: listOf(reply.selectedTabData)};
    });
    if (life.aborted) return undefined;
    if (page || pageNumber === 1) pageSize.current = Number(page?.pageSize) || USUAL_PAGE_SIZE;
    return page && {rows: page.rows, pageCount: Number(page.totalPageCount) || 1};
  };

  return {role, select, fetchPage};
}
