// Declarations, as the server supplies them and wants them back.
import {listOf} from '@/trovik/core/requests/replies';

export type ConsentKind = 'checkbox' | 'radioBtn';

/** Whatever else the server puts into one travels with it. */
export interface ConsentItem {
  consentId: string;
  consentDescription: string;
  /** All but "radioBtn", a question of Yes or No, is drawn as a tick box. */
  consentType: string;
  /** Missing until it is answered. */
  consentValue?: boolean | null;
  consentMode?: string;
}

export interface ConsentGroup {
  /** The group's code. */
  consentType: string;
  consentDescription?: ConsentItem[] | null;
}

export type RowsByGroup = Partial<Record<string, ConsentItem[]>>;

/** A group that came without its list counts as one that didn't come. */
export const byGroup = (groups: ConsentGroup[] | null | undefined): RowsByGroup =>
  Object.fromEntries(
    listOf(groups).flatMap(({consentType, consentDescription: rows}) =>
      rows ? [[consentType, listOf(rows)]] : [],
    ),
  );

/** Copies to save: a row of these kinds is named by its group and its place among all the group's rows. */
export const numbered = (group: string, rows: ConsentItem[], kinds: readonly string[]) =>
  rows.map((row, index) =>
    kinds.includes(row.consentType) ? {...row, consentType: `${group}_${index}`} : row,
  );

export const isNotAccepted = ({consentValue}: ConsentItem) => consentValue !== true;
