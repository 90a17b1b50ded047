import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {openAppSettings} from '../../../device/links';
import {askPermission} from '../../../device/permissions';
import {onBarcodeScanResult, type ScanResult, trovikStartBarcodeScan} from '../../../host/GeoLocation';
import {useLifetime} from '../../../shared/useLifetime';
import {checkOutletNumber} from '../../common/outletNumber';
import {onErrorHandler} from '../../core/onErrorHandler';
import {track} from '../../core/track';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {
  checkInWithOtp,
  checkInWithoutOtp,
  fetchMerchantNumber,
  type SentOtp,
  sendOtp,
} from './checkInRequests';

const isOutletNumber = (number: string) =>
  checkOutletNumber(number, {
    missing: EventConst.Trovik_CheckIn_Empty_Mobile_ERROR,
    malformed: EventConst.Trovik_CheckIn_Invalid_Mobile_ERROR,
  });

/** A payment code reads like "upi://pay?pa=ADDRESS&pn=NAME". */
const payeeOf = (code: string) => /pa=([^&]*)/.exec(code)?.[1];

export function useCheckIn(outletNo = '') {
  const screen = useLifetime();
  const [number, setNumber] = useState(outletNo);
  /** There from the first OTP until the number is asked for again. */
  const [sentOtp, setSentOtp] = useState<SentOtp>();
  const [isScanning, setScanning] = useState(false);

  const onScan = useCallback(
    async ({status, data}: ScanResult) => {
      setScanning(false);
      if (!status || !data) return;
      const payee = payeeOf(data);
      const merchant = payee ? await fetchMerchantNumber(payee) : '';
      if (merchant !== undefined && isOutletNumber(merchant)) await checkInWithoutOtp(merchant, true, screen);
    },
    [screen],
  );
  // Another check-in may be open beneath: only the one in front takes the code.
  useFocusEffect(useCallback(() => onBarcodeScanResult(onScan), [onScan]));

  const scan = async () => {
    setScanning(true);
    const [mayUseCamera] = await askPermission('camera');
    if (mayUseCamera) return trovikStartBarcodeScan();
    onErrorHandler({
      message2: CommonConst.PLEASE_PROVIDE_CAMERA_PERMISSION,
      callbackfn: () => {
        setScanning(false);
        void openAppSettings();
      },
    });
  };

  /** Gives true once another OTP is on its way. */
  const requestOtp = async () => {
    track(EventConst.Trovik_CheckIn_Button);
    const sent = isOutletNumber(number) && (await sendOtp(number));
    if (sent) setSentOtp(sent);
    return !!sent;
  };

  const checkInAtStation = async () => {
    track(EventConst.Trovik_CheckIn_Button);
    if (isOutletNumber(number) && (await checkInWithoutOtp(number, false, screen))) setNumber('');
  };

  const verifyOtp = async (otp: string) => {
    const result = sentOtp && (await checkInWithOtp(number, otp, sentOtp, screen));
    if (result) setSentOtp(undefined);
    if (result === 'begun') setNumber('');
  };

  return {
    number,
    setNumber,
    changeNumber: () => setSentOtp(undefined),
    isOtpSent: sentOtp !== undefined,
    requestOtp,
    verifyOtp,
    checkInAtStation,
    isScanning,
    scan,
  };
}
