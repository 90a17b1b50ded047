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

/** Reads the payment address from a code like "upi://pay?pa=ADDRESS&pn=NAME". */
const payeeOf = (code: string) => /pa=([^&]*)/.exec(code)?.[1];

export function useCheckIn(outletNo = '') {
  const life = useLifetime();
  const [number, setNumber] = useState(outletNo);
  /** Set from the first OTP until the number is asked for again. */
  const [sentOtp, setSentOtp] = useState<SentOtp>();

  /** After a check-in the form is emptied. After too many wrong OTPs it asks for the number again. */
  const updateForm = (result: CheckInResult) => {
    if (result) setSentOtp(undefined);
    if (result === 'begun') setNumber('');
  };

  /** One run at a time, because the host may report a code twice. */
  const checkInByCode = useSingleRun(async (code: string) => {
    const payee = payeeOf(code);
    const merchant = payee ? await fetchMerchantNumber(payee) : '';
    if (merchant !== undefined && isOutletNumber(merchant))
      updateForm(await checkInWithoutOtp(merchant, true, life));
  });
  const {isScanning, scan} = useHostScanner({
    permissions: ['camera'],
    refusal: CommonConst.PLEASE_PROVIDE_CAMERA_PERMISSION,
    onResult: ({status, data}) => {
      if (status && data) void checkInByCode(data);
    },
  });

  /** Gives true if an OTP was sent. */
  const requestOtp = useSingleRun(async () => {
    track(EventConst.Trovik_CheckIn_Button);
    const sent = isOutletNumber(number) && (await sendOtp(number));
    if (sent) setSentOtp(sent);
    return !!sent;
  });

  const checkInAtStation = useSingleRun(async () => {
    track(EventConst.Trovik_CheckIn_Button);
    if (isOutletNumber(number)) updateForm(await checkInWithoutOtp(number, false, life));
  });

  const verifyOtp = useSingleRun(async (otp: string) => {
    if (sentOtp) updateForm(await checkInWithOtp(number, otp, sentOtp, life));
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
