/*
 * Draws the deposit form and leaves all work to useSecurityDeposit, which owns the form, the lists
 * and the actions. The chosen security type decides which fields appear, by way of rulesOf; the
 * proof below them is shown for every type. Hiding a field does not clear it, so its value stays
 * in the form and is saved with the rest.
 */
import {FieldError} from '@/shared/ui/FieldError';
import {Column, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {DocumentRejectView} from '@/trovik/onboarding/common/documents/DocumentRejectView';
import {PhotoStrip} from '@/trovik/onboarding/common/documents/PhotoStrip';
import {UploadMark} from '@/trovik/onboarding/common/documents/UploadRow';
import {FormDropdown, FormField} from '@/trovik/onboarding/common/form/FormField';
import {type Form, useError, useValue} from '@/trovik/onboarding/common/form/form';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {type DepositValues, rulesOf, waiverReasons} from './depositForm';
import {useSecurityDeposit} from './useSecurityDeposit';

export function SecurityDeposit({route}: ScreenProps<'SecurityDeposit'>) {
  const {form, lists, onTypeChosen, takePhoto, removePhoto, proceed} = useSecurityDeposit(route.params);
  // A type without rules, such as Bank guarantee, gives an empty object: the amount can then be
  // edited and no reason is asked for. Mobility hides everything between the type and the proof,
  // and Non-Mobility shows its amount of 10000 as disabled.
  const {isFree, fixedAmount, needsReason} = rulesOf(useValue(form, 'securityType'));
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <FormDropdown
        form={form}
        name="securityType"
        label={text.SECURITY_TYPE}
        options={lists.security ?? []}
        onChoose={onTypeChosen}
      />
      {!isFree && (
        <>
          <FormField form={form} name="amount" label={text.SECURITY_AMOUNT} disabled={!!fixedAmount} />
          {needsReason && (
            <FormDropdown form={form} name="waiverReason" label={text.REASON} options={waiverReasons} />
          )}
          <FormField form={form} name="senderName" label={text.SENDER_NAME} />
          <FormField form={form} name="txnId" label={text.RRN_OR_UTR} />
          <FormDropdown
            form={form}
            name="paymentMode"
            label={text.MODE_OF_PAYMENT}
            options={lists.payment ?? []}
          />
        </>
      )}
      <Proof form={form} onTake={takePhoto} onRemove={removePhoto} />
    </Screen>
  );
}

interface ProofProps {
  form: Form<DepositValues>;
  onTake: () => void;
  onRemove: (path: string) => void;
}

/**
 * A stored proof has a docId, and a rejected one has a reason as well, so it shows both the mark
 * and the rejection. A new registration empties the reason, which leaves only the mark. Without a
 * docId there is no mark, whatever photos have been taken.
 */
function Proof({form, ...handlers}: ProofProps) {
  const photos = useValue(form, 'photos');
  const docId = useValue(form, 'docId');
  const reason = useValue(form, 'reason');
  const error = useError(form, 'photos');
  return (
    <Column gap={12}>
      <Row>
        <Picture name="document" size={20} />
        <Txt fill>{text.UPLOAD_PROOF}</Txt>
      </Row>
      <Column gap={0}>
        <PhotoStrip label={text.UPLOAD_DOCUMENT} photos={photos} {...handlers} />
        <FieldError text={error} />
      </Column>
      {!!docId && <UploadMark reason={reason} />}
      {!!reason && <DocumentRejectView name={reason} />}
    </Column>
  );
}
