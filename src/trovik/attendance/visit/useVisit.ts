import {useRef, useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {track} from '@/shared/track';
import {fetchOutletSummary} from '@/trovik/common/outlet/outletSummary';
import {fetchRetailerDetails, type RetailerTask} from '@/trovik/common/outlet/retailers';
import {checkInAPIServiceHandler} from '@/trovik/common/visit/checkInConfig';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import type {CheckInReply, VisitedOutlet} from '@/trovik/core/state/areas/visits';
import {dispatch, store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {startVisit} from './startVisit';

/** The props of both layouts of a visit. */
export interface VisitProps {
  merchantDetails: CheckInReply;
  step: number;
  navigation: ScreenProps['navigation'];
}

export function useVisit(outlet: VisitedOutlet) {
  /** Not a state: an automatic check-out reads the remarks even after the screen has closed. */
  const remarks = useRef('');
  const checkOut = useRef<() => void>(undefined);
  const [tasks, setTasks] = useState<RetailerTask[]>([]);
  const [sheet, showSheet] = useState<'confirm' | 'final'>();

  useOnFirstShow(() => {
    const onOver = () => {
      const isRetail = store.getState().userDetails?.category === CommonConst.RET;
      showSheet(isRetail ? 'final' : undefined);
      if (!isRetail) dispatch.displaySuccessMessage(true);
    };
    checkOut.current = startVisit(outlet, {remarks: () => remarks.current, onOver});
    // If the home couldn't close this visit, it hasn't loaded the forms and rules for visits.
    if (!store.getState().checkinConfigData) void checkInAPIServiceHandler();
    const {Mobile_No: retailerMsisdn = ''} = outlet;
    void fetchRetailerDetails({retailerMsisdn, requireRetailerDetails: false}).then(retailer =>
      setTasks(retailer?.tasksToDo ?? []),
    );
  });

  return {
    remarks: {
      getText: () => remarks.current,
      onChangeText: (text: string) => {
        remarks.current = text;
      },
    },
    tasks,
    sheet,
    showSheet,
    checkOut: () => checkOut.current?.(),
  };
}

export function openSummary(merchantDetails: CheckInReply): void {
  track(EventConst.Click_CheckIn_OBS_Button);
  void fetchOutletSummary({memberDetails: merchantDetails}, EventConst.View_CheckIn_OBS_Details_Screen);
}
