/*
 * Shows one of the two business documents: as plain details once it is verified, and before that
 * as a type list, a number field and a verify link. It keeps no state, so a chosen type or a typed
 * number goes to the shared pair and comes back with the next render, while the link hands only
 * the index to `onVerify`. A type has to be chosen before a number can be typed.
 */
import {StyleSheet} from 'react-native';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {Detail} from '@/shared/ui/Detail';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {PickList} from '../common/details/PickList';
import {Warning} from '../common/details/Warning';
import {Cont} from '../common/tables/Cont';
import type {DocumentIndex, DocumentPair} from './documentPair';

interface Props {
  pair: DocumentPair;
  index: DocumentIndex;
  types: string[];
  disabled: boolean;
  onVerify: (index: DocumentIndex) => void;
}

export function DocumentSection({pair, index, types, disabled, onVerify}: Props) {
  const {docType, docNumber, isVerified, needsEdit, error} = pair.documents[index];
  // With two documents, `1 - index` gives the other one: 1 for 0 and 0 for 1. Its type is left out
  // of this section's list, so the same type can't be picked for both.
  const other = pair.documents[1 - index];
  // A GST registration counts as the first document only if the bank has found it by itself.
  const takesNumber = !disabled && !!docType && !(index === 0 && docType === Cont.GSTVal);
  const heading = <Heading size={14}>{index === 0 ? Cont.DOCUMENT1 : Cont.DOCUMENT2}</Heading>;
  // Without inputs, a verified document can't be edited here. A mismatch of the other document may
  // still clear the flag, and then the fields come back.
  if (isVerified) {
    return (
      <Column>
        {heading}
        <Detail label={Cont.Document_Name} value={docType} />
        <Row live>
          <Detail label={Cont.DocNumber} value={docNumber} style={styles.number} />
          <Txt tone="muted">{Cont.verified}</Txt>
        </Row>
      </Column>
    );
  }
  return (
    <Column gap={4}>
      {heading}
      <PickList
        label={Cont.Document_Name}
        blank={Cont.Document_Name}
        choices={types.filter(type => type !== other.docType)}
        value={docType}
        disabled={disabled}
        onChange={type => pair.chooseType(index, type)}
      />
      <CustomTextInput
        label={Cont.DocNumber}
        look={textInputLook}
        text={docNumber}
        error={error}
        disabled={!takesNumber}
        onChange={typed => pair.editNumber(index, typed)}
        // If the app itself made the letters capital, Android's keyboard could enter a letter twice.
        autoCapitalize={docType === Cont.UDYAM ? 'characters' : undefined}
        end={
          <Link
            atEnd
            title={Cont.verifyBtn}
            disabled={!takesNumber || needsEdit}
            onPress={() => onVerify(index)}
          />
        }
      />
      <Warning text={docType === Cont.UDYAM && Cont.UdyamTextSelection} />
    </Column>
  );
}

const styles = StyleSheet.create({number: {flex: 1}});
