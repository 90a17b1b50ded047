// How the benchmark compares, and shows it.

export const median = values => values.toSorted((one, other) => one - other)[values.length >> 1];

export const row = (what, figure, aim = '') =>
  console.log(`${what.padEnd(62)}${String(figure).padStart(12)}   ${aim}`.trimEnd());

/**
 * Measures some things so many times, in turns, so that a busy moment of the machine meets all of them. Gives the
 * median of each.
 */
export async function medians(times, measures) {
  const results = Object.fromEntries(Object.keys(measures).map(name => [name, []]));
  for (let count = 0; count < times; count++) {
    for (const [name, measure] of Object.entries(measures)) results[name].push(await measure());
  }
  return Object.fromEntries(Object.entries(results).map(([name, values]) => [name, median(values)]));
}

export const ratio = (value, other) => (value / other).toFixed(2);
