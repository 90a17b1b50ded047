import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {Row} from '@/shared/ui/layout';
import {useScaleFont} from '@/shared/ui/scaling';

type Shown = string | number | null | undefined;

type ShownField<Data> = {[Field in keyof Data]-?: Data[Field] extends Shown ? Field : never}[keyof Data];

type Cell<Data> = [label: string, value: ShownField<Data> | ((data: Partial<Data>) => Shown)];

/** One detail, or two side by side. `mark` is rendered to the right of them. */
export type SummaryRow<Data> = Cell<Data>[] | {cells: Cell<Data>[]; mark: (data: Partial<Data>) => ReactNode};

interface Props<Data> {
  rows: readonly SummaryRow<Data>[];
  /** Missing until it has been read. The labels are shown all the same. */
  data?: Partial<Data> | null;
}

/** Renders a record. `rows` has the labels, and which value stands under each. */
export function SummaryRows<Data>({rows, data}: Props<Data>) {
  const scaleFont = useScaleFont();
  // With large text two details don't fit side by side: a number would be broken.
  const half = {flexBasis: scaleFont(128)};
  const record: Partial<Data> = data ?? {};
  return rows.map(row => {
    const {cells, mark} = Array.isArray(row) ? {cells: row, mark: undefined} : row;
    return (
      <Row key={cells[0][0]} wrap gap={12} align={mark ? 'flex-end' : 'flex-start'}>
        {cells.map(([label, value]) => (
          <Detail
            key={label}
            label={label}
            value={typeof value === 'function' ? value(record) : (record[value] as Shown)}
            style={[styles.cell, !mark && half]}
          />
        ))}
        {mark?.(record)}
      </Row>
    );
  });
}

const styles = StyleSheet.create({
  // An empty value takes up a line too.
  cell: {flexGrow: 1, maxWidth: '100%', minHeight: 37},
});
