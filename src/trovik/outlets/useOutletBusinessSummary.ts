import {useEffect, useState} from 'react';
import {track} from '@/shared/track';
import {type OutletSummaryParams, outletNumberOf} from '@/trovik/common/outlet/outletSummary';
import type {OutletRecord} from '@/trovik/core/state/areas/outlets';
import {EventConst} from '@/trovik/texts/EventConst';
import {fetchOutletDetails} from './outletRequests';
import {changeOutletSection} from './outletSection';

export function useOutletBusinessSummary(params: OutletSummaryParams) {
  const summaries = params.OutletBusinessDetails?.data?.outletSummaryOutletDetailDataList ?? [];
  const [outlet, setOutlet] = useState<OutletRecord>();
  const [message, setMessage] = useState<string | null>();
  const [type, setType] = useState(() => {
    const filled = summaries.filter(summary => summary.outletSummaryCategoryList);
    return filled.length > 1 ? 'RET' : (filled[0]?.outletType ?? '');
  });

  const outletNumber = outletNumberOf(params);
  useEffect(() => {
    // The type that is shown first is logged like a choice.
    track(EventConst.Click_OBS_Dropdown_Button);
    void fetchOutletDetails(outletNumber, {requestType: 'INCLUDE_INDIRECT_MAPPED_OUTLET'}).then(found => {
      if (!found) return;
      setOutlet(found);
      changeOutletSection({outletDetails: found});
    });
  }, [outletNumber]);

  const summaryOf = (wanted: string) => summaries.find(({outletType}) => outletType === wanted);
  return {
    outlet,
    type,
    /** Missing if the outlet has no figures of this type. */
    categories: summaryOf(type)?.outletSummaryCategoryList,
    message,
    onSelectDropdown: (chosen: string) => {
      track(EventConst.Click_OBS_Dropdown_Button);
      setType(chosen);
      const summary = summaryOf(chosen);
      setMessage(summary?.outletSummaryCategoryList ? undefined : summary?.message);
    },
    closeMessage: () => setMessage(undefined),
  };
}
