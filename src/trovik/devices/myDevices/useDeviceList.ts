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
  /** Missing until it has come, and when it has no devices. */
  page?: DeviceListPage;
}

/** The devices that were last asked for: those of `member`, or without one the user's own. */
export function useDeviceList(firstTab: DevicesTab, member: {userNo?: string} | undefined) {
  const life = useLifetime();
  const [list, setList] = useState<List>({query: wholeTab(firstTab)});
  const wanted = useRef('');

  /** Empties the list; gives the step that fills it again. */
  const want = (query: DeviceQuery) => {
    // Compared by what it asks: of two waiting calls that ask the same, the earlier one answers both.
    const asked = JSON.stringify([member?.userNo, query]);
    wanted.current = asked;
    dispatch.setStockChanged(false);
    setList({query});
    return async () => {
      const page = await underLoader(() => fetchDevices(query, member?.userNo));
      if (!page || life.aborted || wanted.current !== asked) return;
      if (page.deviceImeiList?.length === 0) onErrorHandler({message2: CommonConst.NO_RECORD_FOUND});
      else setList({query, page});
    };
  };

  const show = (query: DeviceQuery) => void want(query)();

  /** A booking also changes the count that stands above a member's list. */
  const showAfterBooking = async (query: DeviceQuery) => {
    const fill = want(query);
    if (member) {
      const counts = await fetchMemberCounts(member.userNo);
      if (life.aborted) return;
      if (counts) dispatch.setDeviceCount(counts.devices);
    }
    await fill();
  };

  return {...list, show, showAfterBooking};
}
