import {useEffect, useLayoutEffect} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import {getRetailerOutletDetails} from '@/trovik/common/outlet/retailers';
import {frameLife} from '@/trovik/core/frameLife';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {OutletRecord, OutletRow} from '@/trovik/core/state/areas/outlets';
import {useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {fetchMerchantProfile, fetchOutletDetails, fetchOutlets, searchOutlets} from './outletRequests';
import {changeOutletSection, resetOutletSection} from './outletSection';

/** Pages count from 0. */
async function getOutlets(page: number) {
  track(EventConst.TVK_GET_PROMOTER_OUTLETS);
  const found = await fetchOutlets(page);
  if (found?.rows.length)
    changeOutletSection({outletData: found.rows, page, totalPageCount: found.totalPageCount});
}

async function search(name = '') {
  track(EventConst.TVK_MY_OUTLETS_SEARCH_OUTLET_BUTTON);
  dismissKeyboard();
  if (!name) return onErrorHandler({message2: MessageConst.ENTER_MOBILE_NUMBER_OR_OUTLET_NAME});
  const searchOutletData = (await searchOutlets(name)) ?? [];
  // Without a result, the former one must not stay below the new name.
  changeOutletSection({searchOutletData, searchDataTable: searchOutletData.length > 0});
}

async function open(event: string, request: Promise<OutletRecord | null | undefined>) {
  const life = frameLife();
  track(event);
  const outletDetails = await request;
  // In the app's next opening, the screen would close a customer's application.
  if (!outletDetails || life.aborted) return;
  changeOutletSection({outletDetails});
  openRoute('MyOutletsDetails');
}

function navigateToDetails({id, outletType}: OutletRow) {
  track(EventConst.TVK_MY_OUTLETS_VIEW_MORE);
  if (outletType === 'RET') {
    void getRetailerOutletDetails(id, 'MyOutlets');
    track(EventConst.TVK_MY_OUTLETS_SEARCH_PROMOTER_OUTLET);
  } else if (outletType === 'MER') {
    void open(EventConst.TVK_MY_OUTLETS_MERCHANT_PROFILE_OUTLET, fetchMerchantProfile(id));
  } else {
    void open(EventConst.TVK_MY_OUTLETS_SEARCH_PROMOTER_OUTLET, fetchOutletDetails(id));
  }
}

export function useMyOutlets() {
  const section = useAppState('outletSection');
  // A layout effect: otherwise the first frame would show the outlets of an earlier visit. They are also removed at the
  // end: if they can't be rendered, the screen could never be opened again.
  useLayoutEffect(() => {
    resetOutletSection();
    return () => void changeOutletSection({outletData: [], searchOutletData: []});
  }, []);
  useEffect(() => {
    if (section.selected === 0) void getOutlets(0);
  }, [section.selected]);

  return {
    section,
    onTabSelect: (tab: number) => {
      track(
        tab === 0 ? EventConst.TVK_GET_PROMOTER_OUTLETS_ALL_OUTLETS_TAB : EventConst.TVK__SEARCH_OUTLETS_TAB,
      );
      changeOutletSection({
        selected: tab,
        outletDataTable: tab === 0,
        search: tab === 1,
        searchDataTable: false,
      });
    },
    showPage: (page: number) => void getOutlets(page - 1),
    setOutletName: (name: string) => changeOutletSection({name}),
    // Keyboards add a blank behind a suggested word.
    search: useSingleRun(() => search(section.name?.trim())),
    navigateToDetails,
  };
}
