import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Scroll} from '@/shared/ui/Scroll';
import {Txt} from '@/shared/ui/Txt';
import {type DateRange, faultOfRange} from '@/trovik/common/dates/dateRange';
import {RangeFields} from '@/trovik/common/dates/RangeFields';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import type {RetailerSearch} from './trackerRequests';

export function SearchComp({onSearch}: {onSearch: (search: RetailerSearch) => void}) {
  const [range, setRange] = useState<DateRange>(() => ({from: new Date(), to: new Date()}));
  const [retailerNumber, setNumber] = useState('');
  const [isTyping, setTyping] = useState(false);

  function chooseRange(chosen: DateRange) {
    const fault = faultOfRange(chosen);
    if (fault) onErrorHandler({message2: fault});
    else setRange(chosen);
  }

  function search() {
    if (retailerNumber && retailerNumber.length < 10) onErrorHandler({message2: 'Enter valid mobile number'});
    else onSearch({...range, retailerNumber});
  }

  return (
    <>
      <Scroll contentStyle={styles.form}>
        <View style={(isTyping || !!retailerNumber) && styles.unused}>
          <RangeFields range={range} pattern="dd/MM/yyyy" onChoose={chooseRange} />
        </View>
        <Txt tone="muted" align="center">
          Or
        </Txt>
        <CustomTextInput
          label={MessageConst.MOBILE_NUMBER_LABEL}
          text={retailerNumber}
          onChange={text => setNumber(regexOnlyNumbers(text))}
          onFocus={() => setTyping(true)}
          onBlur={() => setTyping(false)}
          keyboardType="number-pad"
          maxLength={10}
        />
      </Scroll>
      <MyButtonPaper title={CommonConst.SEARCH} onPress={search} />
    </>
  );
}

const styles = StyleSheet.create({form: {gap: 16, paddingTop: 8}, unused: {opacity: 0.3}});
