import {ScrollView, StyleSheet} from 'react-native';
import {Link} from '@/shared/ui/Link';
import {Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {Filters} from './deviceQuery';

interface Props {
  filters: Filters;
  onOpen: () => void;
  onRemove: (label: string) => void;
}

/** The link that opens the filters, and a chip for each filter that is set. */
export function FilterChips({filters: {types, actions}, onOpen, onRemove}: Props) {
  const labels = [...new Set([...types.map(({deviceType}) => deviceType), ...actions])];
  return (
    <Row gap={12} style={styles.row}>
      <Link
        title={CommonConst.FILTERS_TEXT}
        icon={<Picture name="filter" size={16} color={COLORS.color_blue} />}
        onPress={onOpen}
      />
      <ScrollView horizontal keyboardShouldPersistTaps="handled" contentContainerStyle={styles.chips}>
        {labels.map(label => (
          <IconButton key={label} label={`Remove ${label}`} onPress={() => onRemove(label)}>
            <Row gap={4} style={styles.chip}>
              <Txt size={12}>{label}</Txt>
              <Picture name="close" size={14} />
            </Row>
          </IconButton>
        ))}
      </ScrollView>
    </Row>
  );
}

const styles = StyleSheet.create({
  // Takes back the room that the link and the chips already have around them.
  row: {marginVertical: -8},
  chips: {gap: 8},
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: RADIUS.sheet,
    backgroundColor: COLORS.color_ECEDFF,
  },
});
