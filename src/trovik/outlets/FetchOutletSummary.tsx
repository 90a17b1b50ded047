import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useSingleRun} from '../../shared/hooks/useSingleRun';
import {track} from '../../shared/track';
import {checkOutletNumber} from '../common/outlet/outletNumber';
import {fetchOutletSummary} from '../common/outlet/outletSummary';
import {CardContainer} from '../core/widgets/CardContainer';
import {CustomTextInput} from '../core/widgets/CustomTextInput';
import {MyButtonPaper} from '../core/widgets/MyButtonPaper';
import {CommonConst} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';

/** Asks whose business figures to show. */
export function FetchOutletSummary() {
  const [number, setNumber] = useState('');
  const search = useSingleRun(async () => {
    track(EventConst.Click_OBS_Search_Button);
    if (!checkOutletNumber(number)) return;
    await fetchOutletSummary({MobileNo: number}, EventConst.View_OBS_Details_Screen);
  });
  return (
    <CardContainer>
      <CustomTextInput
        label={CommonConst.Enter_OUTLET_MOBILE_NUMBER}
        text={number}
        onChange={setNumber}
        keyboardType="number-pad"
        maxLength={10}
        style={styles.field}
      />
      <MyButtonPaper title="Search" onPress={search} />
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  field: {marginVertical: 8, backgroundColor: 'transparent'},
});
