import {StyleSheet} from 'react-native';
import {Field} from '@/shared/ui/Field';
import {Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {BackArrow} from '@/trovik/core/widgets/BackArrow';
import {MessageConst} from '@/trovik/texts/MessageConst';

interface Props {
  text: string;
  onChange: (text: string) => void;
  onSubmit: () => void;
  onClose: () => void;
}

/** Searches for a merchant by number. */
export const SearchBar = ({text, onChange, onSubmit, onClose}: Props) => (
  <Row gap={4} style={styles.bar}>
    <BackArrow label="Close search" onPress={onClose} />
    <Field
      autoFocus
      accessibilityLabel={MessageConst.MER_ENTER_MOBILE_NUMBER}
      placeholder={MessageConst.MER_ENTER_MOBILE_NUMBER}
      value={text}
      maxLength={10}
      keyboardType="number-pad"
      returnKeyType="search"
      look={{weight: 'bold', line: COLORS.transparent}}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      style={styles.field}
    />
    <IconButton label="Search" onPress={onSubmit}>
      <Picture name="search" />
    </IconButton>
  </Row>
);

const styles = StyleSheet.create({
  bar: {paddingRight: 4, backgroundColor: COLORS.white},
  field: {flex: 1},
});
