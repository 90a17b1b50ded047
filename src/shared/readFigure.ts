/**
 * Reads an amount, a limit or another figure as the services write it: 1050, "1,05,000.50", "₹ 250", "150 m", "12%" or
 * "1.05E7", as Java writes a large one. Returns NaN if there is none.
 */
export function readFigure(sent: unknown): number {
  if (typeof sent === 'number') return sent;
  if (typeof sent !== 'string') return Number.NaN;
  return Number(/^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?/i.exec(sent.replace(/[,₹\s]/g, ''))?.[0] ?? Number.NaN);
}
