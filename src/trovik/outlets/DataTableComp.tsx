import {memo} from 'react';
import type {OutletRow} from '@/trovik/core/state/areas/outlets';
import {NumberedRow, NumberedTable} from '@/trovik/core/widgets/NumberedTable';

interface Props {
  dataArray: OutletRow[];
  click: (row: OutletRow) => void;
}

/** Numbered outlets, each with a button that opens it. */
export const DataTableComp = ({dataArray, click}: Props) => (
  <NumberedTable
    titles={['S.No.', 'Name', 'View More']}
    entries={dataArray}
    renderRow={(row, number) => <Row row={row} number={number} click={click} />}
  />
);

// Memoised, because the list renders its rows again at every scroll step.
export const Row = memo(({row, number, click}: {row: OutletRow; number: number; click: Props['click']}) => (
  <NumberedRow
    number={number}
    name={row.name}
    label={row.name ? `View more of ${row.name}` : 'View more'}
    onPress={() => click(row)}
  />
));
