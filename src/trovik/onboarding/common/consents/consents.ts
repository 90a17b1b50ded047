// Declarations (consents), as the server sends them and expects them back.
import {listOf} from '@/trovik/core/requests/replies';

export type ConsentKind = 'checkbox' | 'radioBtn';

/** One declaration. Any other field that the server sends with it is sent back too. */
export interface ConsentItem {
  consentId: string;
  consentDescription: string;
  /** "radioBtn" is a question with the answers Yes and No. Every other type is rendered as a tick box. */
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

/** A group without a list counts as missing. */
export const byGroup = (groups: ConsentGroup[] | null): RowsByGroup =>
  Object.fromEntries(
    listOf(groups).flatMap(({consentType, consentDescription: rows}) =>
      rows ? [[consentType, listOf(rows)]] : [],
    ),
  );

/**
 * Copies of a group's rows, to be saved. A row of one of these `kinds` gets a new type, such as "A_1": the group's
 * code, and the row's place in the whole group.
 */
export const numbered = (group: string, rows: ConsentItem[], kinds: readonly string[]) =>
  rows.map((row, index) =>
    kinds.includes(row.consentType) ? {...row, consentType: `${group}_${index}`} : row,
  );

export const isNotAccepted = ({consentValue}: ConsentItem) => consentValue !== true;
