import {Detail} from '@/shared/ui/Detail';

/** A value is missing until its record has arrived. */
export type DetailRow = [label: string, value: string | undefined];

export const DetailRows = ({rows}: {rows: readonly DetailRow[]}) =>
  rows.map(([label, value]) => <Detail key={label} label={label} value={value?.trim() ? value : '-'} />);
