import {useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {checkOutletNumber} from '@/trovik/common/outlet/outletNumber';
import {useHostScanner} from '@/trovik/common/useHostScanner';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {
  type CheckInResult,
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
  const life = useLifetime();
  const [number, setNumber] = useState(outletNo);
  /** There from the first OTP until the number is asked for again. */
  const [sentOtp, setSentOtp] = useState<SentOtp>();

  /** A check-in that has begun leaves an empty form behind; a locked one wants the number again. */
  const follow = (result: CheckInResult) => {
    if (result) setSentOtp(undefined);
    if (result === 'begun') setNumber('');
  };

  /** One at a time: a code may be reported twice. */
  const checkInByCode = useSingleRun(async (code: string) => {
    const payee = payeeOf(code);
    const merchant = payee ? await fetchMerchantNumber(payee) : '';
    if (merchant !== undefined && isOutletNumber(merchant))
      follow(await checkInWithoutOtp(merchant, true, life));
  });
  const {isScanning, scan} = useHostScanner({
    permissions: ['camera'],
    refusal: CommonConst.PLEASE_PROVIDE_CAMERA_PERMISSION,
    onResult: ({status, data}) => {
      if (status && data) void checkInByCode(data);
    },
  });

  /** Gives true once another OTP is on its way. */
  const requestOtp = useSingleRun(async () => {
    track(EventConst.Trovik_CheckIn_Button);
    const sent = isOutletNumber(number) && (await sendOtp(number));
    if (sent) setSentOtp(sent);
    return !!sent;
  });

  const checkInAtStation = useSingleRun(async () => {
    track(EventConst.Trovik_CheckIn_Button);
    if (isOutletNumber(number)) follow(await checkInWithoutOtp(number, false, life));
  });

  const verifyOtp = useSingleRun(async (otp: string) => {
    if (sentOtp) follow(await checkInWithOtp(number, otp, sentOtp, life));
  });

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
