/*
 * Draws one card of the document step, either as a draft to fill in or as a stored document to
 * read. What can be edited follows from the card itself, through isEditable and isApproved, while
 * every change, photo, upload and deletion goes to the step that is passed in. The only state held
 * here is whether the card is open.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Detail} from '@/shared/ui/Detail';
import {FieldError} from '@/shared/ui/FieldError';
import {Column, Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {formatDateTime} from '@/trovik/onboarding/common/dates';
import {PhotoStrip} from '@/trovik/onboarding/common/documents/PhotoStrip';
import {UploadRow} from '@/trovik/onboarding/common/documents/UploadRow';
import {useError} from '@/trovik/onboarding/common/form/form';
import {AppDropdown, type OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {AppTextInput} from '@/trovik/onboarding/common/widgets/AppTextInput';
import {StateMark} from '@/trovik/onboarding/common/widgets/StateMark';
import {Color} from '@/trovik/onboarding/common/widgets/theme';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {type DocumentCard, isApproved, isEditable, slotOf} from './documentCards';
import type {DocumentStep} from './useDocumentUpload';

interface CardProps {
  card: DocumentCard;
  step: DocumentStep;
}

interface Props extends CardProps {
  name: string;
  /** The document types that a new card can choose from. */
  types: readonly OptionRow[];
  /**
   * Decided by the parent, since it may depend on more than this card. When false, the button
   * stays visible but is grey and disabled.
   */
  mayDelete: boolean;
}

export function DocumentItem({card, name, types, mayDelete, step}: Props) {
  // Cards start open. A closed one is headed by its document type, if it has one, and otherwise by
  // its name.
  const [isOpen, setOpen] = useState(true);
  // The errors of all cards live in the step's one form, and slotOf gives the place of a field by
  // its card, so a message appears on the card it belongs to.
  const typeError = useError(step.form, slotOf(card, 'docType'));
  const numberError = useError(step.form, slotOf(card, 'docNumber'));
  // A document that the store holds or that has just been registered keeps its type, even if its
  // number and photos can be changed after a rejection. If such a card has no type to show, the
  // dropdown appears in a disabled state.
  const hasFixedType = !!card.stored || card.isRegistered;
  return (
    <Card>
      <Row gap={0} style={styles.head}>
        <Heading fill>{(!isOpen && card.docType) || name}</Heading>
        {isApproved(card) && <StateMark text={text.APPROVED} />}
        <IconButton label={`Delete ${name}`} disabled={!mayDelete} onPress={() => step.remove(card)}>
          <Picture name="delete" size={20} color={mayDelete ? undefined : Color.COLOR_d6d6d6} />
        </IconButton>
        <IconButton label={name} aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
          <Picture name={isOpen ? 'chevron' : 'downArrow'} />
        </IconButton>
      </Row>
      {isOpen && (
        <>
          {hasFixedType && card.docType ? (
            <Detail label={text.DOCUMENT_NAME} value={card.docType} />
          ) : (
            <AppDropdown
              label={text.DOCUMENT_NAME}
              text={card.docType}
              options={types}
              disabled={hasFixedType}
              error={typeError}
              onChoose={({option}) => step.change(card, {docType: String(option ?? '')})}
            />
          )}
          {isEditable(card) ? (
            <AppTextInput
              label={text.DOCUMENT_NUMBER}
              text={card.docNumber}
              error={numberError}
              onChange={docNumber => step.change(card, {docNumber})}
            />
          ) : (
            <Detail label={text.DOCUMENT_NUMBER} value={card.docNumber || '-'} />
          )}
          {isEditable(card) ? (
            <Photos card={card} step={step} />
          ) : (
            <StoredFile createdAt={card.stored?.createdAt} />
          )}
        </>
      )}
    </Card>
  );
}

/**
 * The editable proof of a card. Removing a photo filters by path and hands the step a new array,
 * leaving the card's own list unchanged. A reason left on the stored document is no longer passed
 * on once the card has been registered again.
 */
function Photos({card, step}: CardProps) {
  const {imagesList, isRegistered, stored} = card;
  const error = useError(step.form, slotOf(card, 'imagesList'));
  return (
    <>
      <Column gap={0}>
        <PhotoStrip
          label={text.CLICK_PHOTO}
          photos={imagesList}
          onTake={() => step.takePhoto(card)}
          onRemove={path => step.change(card, {imagesList: imagesList.filter(other => other !== path)})}
        />
        <FieldError text={error} />
      </Column>
      <UploadRow
        isUploaded={isRegistered}
        reason={isRegistered ? '' : (stored?.reason ?? '')}
        onUpload={() => step.upload(card)}
      />
    </>
  );
}

/**
 * Ten characters, the length of a date without a time.
 */
const DAY_LENGTH = 'YYYY-MM-DD'.length;

function StoredFile({createdAt}: {createdAt?: string | null}) {
  // Only a value with more than a date is formatted. '2026-03-05' has exactly 10 characters and
  // gives '', as does a missing value, so the line then ends after its bar; a longer value becomes
  // text such as "05-03-2026 02:07 pm".
  const time =
    createdAt && createdAt.length > DAY_LENGTH ? formatDateTime(createdAt, 'DD-MM-YYYY hh:mm a') : '';
  return (
    <Row live style={styles.file}>
      <Picture name="document" size={20} />
      <Txt size={12} fill color={Color.COLOR_008300}>
        {`${text.UPLOADED_SUCCESSFULLY} | ${time}`}
      </Txt>
    </Row>
  );
}

const styles = StyleSheet.create({
  // The buttons' touch areas are larger than their pictures, and reach into the card's padding.
  head: {marginVertical: -8, marginRight: -12},
  file: {marginTop: 4},
});
