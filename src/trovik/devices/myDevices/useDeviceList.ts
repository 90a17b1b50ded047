import {useRef, useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {fetchMemberCounts} from '@/trovik/common/team/memberCounts';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import type {DevicesTab} from '@/trovik/core/state/areas/devices';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DeviceListPage} from '../deviceRecords';
import {type DeviceQuery, fetchDevices, wholeTab} from './deviceQuery';

interface List {
  query: DeviceQuery;
  /** Missing until it is loaded, after a failure, and if it has no devices. */
  page?: DeviceListPage;
}

/** The devices that were requested last: the member's, or without a `member` the user's own. */
export function useDeviceList(firstTab: DevicesTab, member: {userNo?: string} | undefined) {
  const life = useLifetime();
  const [list, setList] = useState<List>({query: wholeTab(firstTab)});
  const latestRequest = useRef('');

  /** Empties the list until the devices are there. A booking has also changed the count above a member's list. */
  const load = async (query: DeviceQuery, isAfterBooking: boolean) => {
    // Compared as text: of two waiting calls with the same content only the earlier is sent, for both.
    const request = JSON.stringify([member?.userNo, query]);
    latestRequest.current = request;
    dispatch.setStockChanged(false);
    setList({query});

    // One loader for both requests: it would blink between them.
    const page = await underLoader(async () => {
      if (isAfterBooking && member) {
        const counts = await fetchMemberCounts(member.userNo);
        if (life.aborted) return undefined;
        if (counts) dispatch.setDeviceCount(counts.devices);
      }
      return fetchDevices(query, member?.userNo);
    });
    if (!page || life.aborted || latestRequest.current !== request) return;
    if (page.deviceImeiList?.length === 0) onErrorHandler({message2: CommonConst.NO_RECORD_FOUND});
    else setList({query, page});
  };

  return {
    ...list,
    show: (query: DeviceQuery) => void load(query, false),
    showAfterBooking: (query: DeviceQuery) => void load(query, true),
  };
}
