import type {ReactNode} from 'react';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {type FieldSpec, FormDetail, FormField} from '@/trovik/onboarding/common/form/FormField';
import {type Form, useError, useValue} from '@/trovik/onboarding/common/form/form';
import {resendText} from '@/trovik/onboarding/common/otp/useOtp';
import {AppTextInput} from '@/trovik/onboarding/common/widgets/AppTextInput';
import {StateMark} from '@/trovik/onboarding/common/widgets/StateMark';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import type {Profile} from './profileForm';
import type {Contact} from './useContacts';

interface Props {
  form: Form<Profile>;
  contact: Contact;
}

export function EmailField({form, contact}: Props) {
  const {otp} = contact;
  return (
    <ContactField
      form={form}
      contact={contact}
      label={text.EMAIL_ID}
      maxLength={80}
      keyboardType="email-address"
      autoCapitalize="none"
      link={
        otp.takesPress && (
          <Link title={otp.sends > 0 ? text.RESEND_OTP : text.SEND_LINK} onPress={contact.send} />
        )
      }
      underCode={
        otp.isWaiting && (
          <Txt size={12} tone="muted" align="right">
            {resendText(otp)}
          </Txt>
        )
      }
    />
  );
}

export function MobileField({form, contact}: Props) {
  const {otp, send} = contact;
  return (
    <ContactField
      form={form}
      contact={contact}
      label={text.ALTERNATE_MOBILE_NUMBER}
      maxLength={10}
      keyboardType="number-pad"
      filter={regexOnlyNumbers}
      link={<Link atEnd title={text.VERIFY} disabled={otp.isWaiting} onPress={send} />}
      isCodeRequired
      underCode={
        <Link title={resendText(otp)} size={12} align="flex-end" disabled={otp.isWaiting} onPress={send} />
      }
    />
  );
}

interface ContactFieldProps extends Props, Omit<FieldSpec<Profile>, 'name'> {
  /** Shown in the field until the contact is verified. */
  link: ReactNode;
  isCodeRequired?: boolean;
  underCode: ReactNode;
}

function ContactField({form, contact, link, isCodeRequired, underCode, ...field}: ContactFieldProps) {
  const isVerified = useValue(form, contact.mark);
  const codeError = useError(form, contact.codeSlot);
  return (
    <Column gap={4}>
      {isVerified ? (
        <Row>
          <Column fill>
            <FormDetail form={form} name={contact.field} label={field.label} />
          </Column>
          <StateMark text={text.VERIFIED_TEXT} />
        </Row>
      ) : (
        <FormField {...field} form={form} name={contact.field} required onEdit={contact.onEdit} end={link} />
      )}
      {contact.awaitsCode && (
        <>
          <AppTextInput
            label={text.ENTER_VERIFY_OTP_CODE}
            required={isCodeRequired}
            text={contact.otp.code}
            onChange={contact.enterCode}
            error={codeError}
            secureTextEntry
            keyboardType="number-pad"
            maxLength={6}
            end={<Link accessibilityRole="button" title={text.BTN_SUBMIT} onPress={contact.submit} />}
          />
          {underCode}
        </>
      )}
    </Column>
  );
}
