// The e-mail address and the alternate number, each verified by an OTP. The screen waits for one code at a time.
import {useEffect, useEffectEvent, useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import type {Check, Form} from '@/trovik/onboarding/common/form/form';
import {type OtpRules, useOtp} from '@/trovik/onboarding/common/otp/useOtp';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {currentApplication} from '../application';
import {sendOTP, verifyOTP} from '../otp/otpRequests';
import {emailCheck, mobileCheck, type Profile} from './profileForm';
import {type ContactProof, SendEmailOTP} from './profileRequests';

interface ContactRules {
  field: 'emailId' | 'alternateMobNumber';
  mark: 'emailVerify' | 'verifyAlterMobNumber';
  checks: Check<Profile>[];
  otp: OtpRules;
  send: (address: string) => Promise<string | undefined>;
  /** The mobile number with which the code has to be verified. */
  customerOf: (address: string) => string;
}

const otp: OtpRules = {
  secondsToResend: 90,
  isFirstSent: false,
  counts: 'when sent',
  resendsInFirstSecond: true,
};

const emailRules: ContactRules = {
  field: 'emailId',
  mark: 'emailVerify',
  checks: [emailCheck],
  otp: {...otp, limit: {sends: 3, link: 'hidden'}},
  send: SendEmailOTP,
  customerOf: () => currentApplication().customerId,
};

const isOwnNumber = ({alternateMobNumber}: Profile) => alternateMobNumber === currentApplication().customerId;

const mobileRules: ContactRules = {
  field: 'alternateMobNumber',
  mark: 'verifyAlterMobNumber',
  checks: [mobileCheck, ['alternateMobNumber', isOwnNumber, text.ALTERNATE_MOBILE_NUMBER_CANNOT_BE_SAME]],
  otp,
  send: sendOTP,
  customerOf: number => number,
};

/** The OTP whose code the screen waits for. */
interface SentCode {
  field: ContactRules['field'];
  address: string;
  token: string;
}

interface SharedState {
  form: Form<Profile>;
  sent: SentCode | undefined;
  setSent: (sent: SentCode | undefined) => void;
  setProof: (proof: ContactProof) => void;
}

export type Contact = ReturnType<typeof useContact>;

function useContact(rules: ContactRules, {form, sent, setSent, setProof}: SharedState) {
  const {field, mark, checks, customerOf} = rules;
  const own = sent?.field === field ? sent : undefined;
  const codeSlot = `${field} code`;
  /** Whether the field still has the address to which the code was sent. The code proves no other one. */
  const stillHolds = (address: string) => form.values()[field] === address;

  const otp = useOtp(rules.otp, async () => {
    const address = form.values()[field];
    const token = await rules.send(address);
    if (!token || !stillHolds(address)) return false;
    setSent({field, address, token});
    return true;
  });

  // The wait for this contact's code ends when the other contact gets one, when this one is edited, and when it is
  // verified.
  const endWait = useEffectEvent(() => {
    otp.stop();
    otp.enter('');
  });
  useEffect(() => {
    if (!own) endWait();
  }, [own]);

  const submit = useSingleRun(async () => {
    if (!own) return;
    if (!otp.code) return form.fail(codeSlot, text.ENTER_VERIFY_OTP_CODE);
    const customerId = customerOf(own.address);
    const proof = await underLoader(() => verifyOTP(otp.code, customerId, own.token));
    if (!proof || !stillHolds(own.address)) return;
    setProof({verToken: proof.verificationToken || own.token, authToken: proof.authToken ?? '', customerId});
    form.edit({[mark]: true});
    setSent(undefined);
  });

  return {
    field,
    mark,
    codeSlot,
    otp,
    /**
     * Whether the field for the code is shown. When the countdown of the last allowed OTP has ended, nothing can be
     * done there any more.
     */
    awaitsCode: !!own && !(otp.atLimit && otp.left === 0),
    send: () => form.passes(checks) && otp.send(),
    onEdit: () => own && setSent(undefined),
    enterCode(code: string) {
      otp.enter(code);
      form.clearError();
    },
    submit,
  };
}

export function useContacts(form: Form<Profile>) {
  const [sent, setSent] = useState<SentCode>();
  const [proved, setProof] = useState<ContactProof>();
  const email = useContact(emailRules, {form, sent, setSent, setProof});
  const mobile = useContact(mobileRules, {form, sent, setSent, setProof});
  const proof = proved ?? {verToken: sent?.token ?? '', authToken: '', customerId: ''};
  return {email, mobile, proof};
}
