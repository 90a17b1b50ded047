import {useRef, useState} from 'react';
import type {ButtonHandle} from '@/shared/ui/Button';
import {Link} from '@/shared/ui/Link';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Touch} from '@/shared/ui/Touch';
import {Heading} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MainButton} from '../MainButton';
import {CheckInField} from './CheckInField';
import {CheckInOtp} from './CheckInOtp';
import {useCheckIn} from './useCheckIn';

interface CheckInMethod {
  /** The placeholder of the field. Without it there is no field, only the scanner. */
  placeholder?: string;
  isStation?: boolean;
  scansToo?: boolean;
}

/** How an agent checks in, by the agent's category. */
const methods: Record<string, CheckInMethod | undefined> = {
  [CommonConst.RET]: {placeholder: CommonConst.CLICK_HERE_TO_ENTER},
  [CommonConst.RNM]: {placeholder: CommonConst.CLICK_HERE_TO_ENTER, scansToo: true},
  [CommonConst.TVK]: {placeholder: CommonConst.METRO_STATION_NUM_LABEL, isStation: true},
  [CommonConst.MER]: {},
};

/** The first step of a visit: the agent types or scans the outlet. */
export function CheckIn({route: {params}}: ScreenProps<'CheckIn'>) {
  const [method] = useState(() => methods[store.getState().userDetails?.category ?? '']);
  const {number, setNumber, isOtpSent, isScanning, scan, ...steps} = useCheckIn(params?.outletNo);
  const button = useRef<ButtonHandle>(null);
  if (!method) return null;
  if (isScanning) return <Screen ground="card" />;
  if (method.placeholder === undefined) return <ScanStep scan={scan} />;
  if (isOtpSent) return <CheckInOtp number={number} {...steps} />;

  const goOn = method.isStation ? steps.checkInAtStation : steps.requestFirstOtp;
  return (
    <Screen
      ground="card"
      footer={<MainButton ref={button} title={CommonConst.NEXT} onPress={goOn} disabled={!number} />}
    >
      <Heading size={18}>{CommonConst.Enter_OUTLET_MOBILE_NUMBER}</Heading>
      <CheckInField
        input_title={CommonConst.MOBILENUMBER}
        placeholder={method.placeholder}
        value={number}
        onChange={setNumber}
        maxLength={10}
        // At a station the visit begins at once, so the button itself must be pressed.
        submit={method.isStation ? undefined : button}
      />
      {method.scansToo && (
        <Link
          accessibilityRole="button"
          title={CommonConst.Check_in_via_QR}
          align="flex-start"
          onPress={scan}
        />
      )}
    </Screen>
  );
}

const ScanStep = ({scan}: {scan: () => void}) => (
  <Screen ground="card" footer={<MainButton title={CommonConst.SCAN_QR_TO_CHECK_IN} onPress={scan} />}>
    <Column fill align="center" justify="center">
      <Touch accessibilityLabel="QR" onPress={scan}>
        {({pressed}) => <Picture name={pressed ? 'QrStatus' : 'QrStatus-hover'} size={160} />}
      </Touch>
    </Column>
  </Screen>
);
