import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import type {ScreenProps} from '../../core/navigation/routeTypes';
import {store} from '../../core/state/store';
import {CardContainer} from '../../core/widgets/CardContainer';
import {TextButton} from '../../core/widgets/TextButton';
import {CommonConst} from '../../texts/CommonConst';
import {MainButton} from '../MainButton';
import {CheckInField} from './CheckInField';
import {OtpStep} from './OtpStep';
import {useCheckIn} from './useCheckIn';

interface Way {
  /** What is asked for first; without it a scan leads in. */
  placeholder?: string;
  isStation?: boolean;
  scansToo?: boolean;
}

/** How agents check in, by their category. */
const ways: Record<string, Way | undefined> = {
  [CommonConst.RET]: {placeholder: CommonConst.CLICK_HERE_TO_ENTER},
  [CommonConst.RNM]: {placeholder: CommonConst.CLICK_HERE_TO_ENTER, scansToo: true},
  [CommonConst.TVK]: {placeholder: CommonConst.METRO_STATION_NUM_LABEL, isStation: true},
  [CommonConst.MER]: {},
};

/** Where a visit begins. */
export function CheckIn({route: {params}}: ScreenProps<'CheckIn'>) {
  const [way] = useState(() => ways[store.getState().userDetails?.category ?? '']);
  const {number, setNumber, isOtpSent, isScanning, scan, ...steps} = useCheckIn(params?.outletNo);
  if (!way) return null;

  const content = () => {
    if (isScanning) return null;
    if (way.placeholder === undefined) return <ScanStep scan={scan} />;
    if (isOtpSent) return <OtpStep number={number} {...steps} />;
    return (
      <>
        <View style={styles.step}>
          <Text style={styles.title}>{CommonConst.Enter_OUTLET_MOBILE_NUMBER} </Text>
          <CheckInField
            input_title={CommonConst.MOBILENUMBER}
            placeholder={way.placeholder}
            value={number}
            onChange={setNumber}
            maxLength={10}
          />
          {way.scansToo && (
            <TextButton title={CommonConst.Check_in_via_QR} onPress={scan} style={styles.scan} />
          )}
        </View>
        <MainButton
          title={CommonConst.NEXT}
          onPress={way.isStation ? steps.checkInAtStation : steps.requestOtp}
          disabled={!number}
        />
      </>
    );
  };
  return <CardContainer>{content()}</CardContainer>;
}

const ScanStep = ({scan}: {scan: () => void}) => (
  <>
    <Pressable accessibilityLabel="QR" onPress={scan} style={styles.code}>
      {({pressed}) => <Picture name={pressed ? 'QrStatus' : 'QrStatus-hover'} size={160} />}
    </Pressable>
    <MainButton title={CommonConst.SCAN_QR_TO_CHECK_IN} onPress={scan} />
  </>
);

const styles = StyleSheet.create({
  step: {flex: 1, gap: 16},
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 18, color: COLORS.color_292C31},
  scan: {alignSelf: 'flex-start', paddingHorizontal: 0},
  code: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
