import {useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {checkOutletNumber} from '@/trovik/common/outlet/outletNumber';
import {useHostScanner} from '@/trovik/common/useHostScanner';
import {leadBackToVisit} from '@/trovik/common/visit/gates';
import {enterVisit, isSameOutlet, type VisitState} from '@/trovik/common/visit/openVisit';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {CheckInReply} from '@/trovik/core/state/areas/visits';
import {dispatch} from '@/trovik/core/state/store';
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

/** Leads into the visit that a check-in has begun. */
export function beginVisit(reply: CheckInReply): void {
  enterVisit(reply.data?.Mobile_No);
  dispatch.fetchCheckInDetails(reply);
  dispatch.setLocationConfig(reply.data?.GEO_CHECKOUT_LIMIT ?? null);
  openRoute('MerchantDetails', {merchantDetails: reply});
  track(EventConst.Trovik_OutletDetails_Screen);
}

/** Leads into the visit that is open. If it is to another outlet, the user is told so first. */
async function resumeVisit(visit: VisitState, outletNo: string): Promise<void> {
  if (!isSameOutlet(visit.data?.Mobile_No, outletNo)) return leadBackToVisit(visit);
  openRoute('MerchantDetails', {merchantDetails: visit});
}

export function useCheckIn(outletNo = '') {
  const life = useLifetime();
  const [number, setNumber] = useState(outletNo);
  /** Set from the first OTP until the number is asked for again. */
  const [sentOtp, setSentOtp] = useState<SentOtp>();

  /** Leads to the visit, then empties the form. After too many wrong OTPs the form asks for the number again. */
  async function goOn(outletNumber: string, result: CheckInResult) {
    if (!result) return;
    if (result.end === 'begun') beginVisit(result.reply);
    if (result.end === 'open') await resumeVisit(result.visit, outletNumber);
    setSentOtp(undefined);
    if (result.end !== 'locked') setNumber('');
  }

  /** One run at a time, because the host may report a code twice. */
  const checkInByCode = useSingleRun(async (code: string) => {
    const payee = payeeOf(code);
    const merchant = payee ? await fetchMerchantNumber(payee) : '';
    if (merchant !== undefined && isOutletNumber(merchant))
      await goOn(merchant, await checkInWithoutOtp(merchant, true, life));
  });
  const {isScanning, scan} = useHostScanner({
    permissions: ['camera'],
    refusal: CommonConst.PLEASE_PROVIDE_CAMERA_PERMISSION,
    onResult: ({status, data}) => {
      if (status && data) void checkInByCode(data);
    },
  });

  /** Returns true if an OTP was sent. */
  async function requestOtp(): Promise<boolean> {
    track(EventConst.Trovik_CheckIn_Button);
    const sent = isOutletNumber(number) && (await sendOtp(number));
    if (sent) setSentOtp(sent);
    return !!sent;
  }

  const checkInAtStation = useSingleRun(async () => {
    track(EventConst.Trovik_CheckIn_Button);
    if (isOutletNumber(number)) await goOn(number, await checkInWithoutOtp(number, false, life));
  });

  const verifyOtp = useSingleRun(async (otp: string) => {
    if (sentOtp) await goOn(number, await checkInWithOtp(number, otp, sentOtp, life));
  });

  return {
    number,
    setNumber,
    changeNumber: () => setSentOtp(undefined),
    isOtpSent: sentOtp !== undefined,
    requestFirstOtp: useSingleRun(requestOtp),
    requestOtp,
    verifyOtp,
    checkInAtStation,
    isScanning,
    scan,
  };
}
