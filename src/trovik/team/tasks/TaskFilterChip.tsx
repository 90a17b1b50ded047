/*
 * Draws a filter or sort chip whose face opens its options. Once an option is chosen, the face
 * shows it in place of the chip's label, and a filter swaps its arrow for a button that clears it.
 * The choice itself is kept by the parent.
 */
import {StyleSheet} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {IconButton, Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {TaskCategoryFilter, TaskFilterOption} from './taskRequests';
import {isGiven} from './visibleTasks';

interface Props {
  chip: TaskCategoryFilter;
  /** The chosen option. */
  option?: TaskFilterOption;
  onOpen: () => void;
  onClear: () => void;
}

/**
 * A boolean is shown by its label, since "false" would tell the user nothing: {label: 'Not prime',
 * value: false} gives "Not prime". Other values show themselves, and an option without a value
 * gives undefined, so the chip's own label returns.
 */
function chosenText({label, value}: TaskFilterOption) {
  if (!isGiven(value)) return undefined;
  return typeof value === 'boolean' ? label : String(value);
}

export function TaskFilterChip({chip, option, onOpen, onClear}: Props) {
  // A chip without a type counts as a filter.
  const looksLikeSort = chip.type?.toLowerCase() === CommonConst.SORT;
  const isSet = isGiven(option?.value);
  // A sort can be changed but not cleared, so it keeps its icon and the full width of its face.
  const canClear = isSet && !looksLikeSort;
  // A sort's value is a direction, so its separate display text is used.
  const chosen = option && (looksLikeSort ? option.sortValue : chosenText(option));
  return (
    <Row gap={0} style={[styles.chip, isSet && styles.set]}>
      <Touch
        accessibilityLabel={chosen ? `${chip.label}: ${chosen}` : chip.label}
        onPress={onOpen}
        style={[styles.face, !canClear && styles.whole]}
      >
        <Txt size={12} numberOfLines={2} fill>
          {chosen || chip.label}
        </Txt>
        {!canClear && <Picture name={looksLikeSort ? 'sort' : 'downArrow'} size={16} />}
      </Touch>
      {canClear && (
        <IconButton label={`Clear ${chip.label}`} onPress={onClear} style={styles.clear}>
          <Picture name="close" size={16} />
        </IconButton>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  chip: {flexGrow: 1, borderWidth: 1, borderRadius: RADIUS.control, borderColor: COLORS.color_DADFE7},
  set: {backgroundColor: COLORS.grey89},
  face: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2, paddingLeft: 8},
  whole: {paddingRight: 8},
  // The button's left part overlaps the end of the text, which needs the room.
  clear: {marginLeft: -22, alignItems: 'flex-end', paddingRight: 8},
});
