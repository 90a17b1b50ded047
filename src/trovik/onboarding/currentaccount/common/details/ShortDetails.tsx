import {StyleSheet} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {Row} from '@/shared/ui/layout';

interface Props {
  /** The values by their labels. */
  details: Record<string, string | null | undefined>;
}

/** Two or three short details side by side. A long one gets more room, so that no word is broken. */
export function ShortDetails({details}: Props) {
  const entries = Object.entries(details);
  const column = entries.length === 2 ? styles.half : styles.third;
  return (
    <Row wrap gap={16} align="flex-start">
      {entries.map(([label, value], at) => (
        <Detail
          key={label}
          label={label}
          value={value || '-'}
          style={[styles.whole, at < entries.length - 1 && column]}
        />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  whole: {maxWidth: '100%'},
  half: {minWidth: '47.5%'},
  third: {minWidth: '30%'},
});
