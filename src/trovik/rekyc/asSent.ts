// For values that are drawn as the bank sent them: nothing that it sends may fail the drawing.

export const textOf = (value: unknown) => (value == null || typeof value === 'object' ? '' : String(value));

export const rowsOf = <Row extends object>(list: Row[] | null | undefined): Row[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];
