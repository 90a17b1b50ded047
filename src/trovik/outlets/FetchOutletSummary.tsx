import {useRef, useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import type {ButtonHandle} from '@/shared/ui/Button';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {checkOutletNumber} from '@/trovik/common/outlet/outletNumber';
import {fetchOutletSummary} from '@/trovik/common/outlet/outletSummary';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';

/** Asks whose business figures to show. */
export function FetchOutletSummary() {
  const [number, setNumber] = useState('');
  const button = useRef<ButtonHandle>(null);
  const search = useSingleRun(async () => {
    track(EventConst.Click_OBS_Search_Button);
    if (!checkOutletNumber(number)) return;
    await fetchOutletSummary({MobileNo: number}, EventConst.View_OBS_Details_Screen);
  });
  return (
    <Screen ground="card">
      <CustomTextInput
        label={CommonConst.Enter_OUTLET_MOBILE_NUMBER}
        text={number}
        onChange={setNumber}
        keyboardType="number-pad"
        maxLength={10}
        submit={button}
      />
      <MyButtonPaper ref={button} title="Search" onPress={search} />
    </Screen>
  );
}
