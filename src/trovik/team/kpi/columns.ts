// The columns in which KPI figures are shown, and the format of a figure.
import {CommonConst as text} from '@/trovik/texts/CommonConst';

export interface KpiColumn {
  label: string;
  /** The row's field that the column shows. */
  field: string;
}

export const GROWTH = text.OBS_GROWTH_PERCENTAGE_KEY;

const today = {label: text.TODAY_LABEL, field: text.TODAY};
const yesterday = {label: text.YESTERDAY_LABEL, field: text.FTD_KEY};
const lmtd = {label: text.LMTD_LABEL, field: text.LMTD_KEY};
const mtd = {label: text.MTD_LABEL, field: text.MTD_KEY};
const growth = {label: text.GROWTH_LABEL, field: GROWTH};

export const kpiColumns: KpiColumn[] = [today, yesterday, lmtd, mtd, growth];

export const obsColumns: KpiColumn[] = [
  {label: text.M_2_LABEL, field: text.M_2_KEY},
  {label: text.M_1_LABEL, field: text.M_1_KEY},
  lmtd,
  mtd,
  growth,
];

const columnsByMetric = new Map<string, KpiColumn>([
  [text.FTD_KEY, yesterday],
  [text.LMTD_KEY, lmtd],
  [text.MTD_KEY, mtd],
  [text.GROWTH_KEY, growth],
]);

/** A metric that isn't in the table is labelled with its name, and shows the row's field of that name. */
export function columnOfMetric(metric: string): KpiColumn {
  const field = metric.toLowerCase();
  return columnsByMetric.get(field) ?? {label: field.charAt(0).toUpperCase() + field.slice(1), field};
}

/** Figures are shown as the bank sends them: it rounds them and adds their unit. */
export const getKpiValue = (value: unknown) => (value ? String(value) : text.HYPHEN_SYMBOL);
