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
import type {DocumentPair, Place} from './useDocumentPair';

interface Props {
  pair: DocumentPair;
  place: Place;
  types: string[];
  disabled: boolean;
  onVerify: (place: Place) => void;
}

export function DocumentSection({pair, place, types, disabled, onVerify}: Props) {
  const {docType, docNumber, isVerified, needsEdit, error} = pair.documents[place];
  const other = pair.documents[1 - place];
  // A GST registration counts as the first document only if the bank has found it by itself.
  const takesNumber = !disabled && !!docType && !(place === 0 && docType === Cont.GSTVal);
  const heading = <Heading size={14}>{place === 0 ? Cont.DOCUMENT1 : Cont.DOCUMENT2}</Heading>;
  if (isVerified) {
    return (
      <Column>
        {heading}
        <Detail label={Cont.Document_Name} value={docType} />
        <Row accessibilityLiveRegion="polite" collapsable={false}>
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
        onChange={type => pair.chooseType(place, type)}
      />
      <CustomTextInput
        label={Cont.DocNumber}
        look={textInputLook}
        text={docNumber}
        error={error}
        disabled={!takesNumber}
        onChange={typed => pair.editNumber(place, typed)}
        // A letter that the app has to change under Android's keyboard may come twice.
        autoCapitalize={docType === Cont.UDYAM ? 'characters' : undefined}
        end={
          <Link
            atEnd
            title={Cont.verifyBtn}
            disabled={!takesNumber || needsEdit}
            onPress={() => onVerify(place)}
          />
        }
      />
      <Warning text={docType === Cont.UDYAM && Cont.UdyamTextSelection} />
    </Column>
  );
}

const styles = StyleSheet.create({number: {flex: 1}});
