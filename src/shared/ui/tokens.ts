// The measures that every skin shares. Gaps and paddings are 4, 8, 12, 16 or 24.

export const RADIUS = {control: 8, card: 10, sheet: 16} as const;

/** The least height and width of what takes a press. */
export const TARGET = 48;

/** Between the content and the edge of a screen, dialog or sheet. */
export const GUTTER = 16;

/** On a tablet, content grows no wider than this. */
export const GREATEST_WIDTH = 640;

export const SHADOW = '0 1px 6px #00000026';
