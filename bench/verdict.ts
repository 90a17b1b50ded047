import type {Step} from '~sandbox/android/phone';
import type {Scene} from './scene';
import type {Findings} from './stage';

const median = (values: number[]) => values.toSorted((one, other) => one - other)[values.length >> 1];

function figuresOf({steps, counts}: Findings, withWaiting = false) {
  if (steps.length === 0) throw new Error('The scene measures nothing');
  const usual = (figure: (step: Step) => number) => median(steps.map(figure));
  return {
    time: usual(({time, waited}) => time + (withWaiting ? waited : 0)),
    counts: {
      components: usual(step => step.components),
      modules: usual(step => step.modules.length),
      ...counts,
    } as Record<string, number>,
  };
}

/** Returns the lines of a scene's report, and whether a count misses its aim. Times vary too much to fail a scene. */
export function verdictOn(
  {aim, atMost = {}, without = {}, withWaiting}: Scene,
  own: Findings,
  against?: Findings,
) {
  const ours = figuresOf(own, withWaiting);
  const theirs = against && figuresOf(against, withWaiting);
  const lines: string[] = [];
  let isMissed = false;

  const report = (name: string, figure: string | number, limit?: number, mark = '') =>
    lines.push(
      `  ${name.padEnd(14)}${String(figure).padEnd(30)}${limit === undefined ? '' : `at most ${limit}`}  ${mark}`.trimEnd(),
    );
  const reportCount = (name: string, count: number, limit?: number, beside = '') => {
    const isOver = limit !== undefined && count > limit;
    isMissed ||= isOver;
    report(name, count + beside, limit, isOver ? 'MISSED' : '');
  };

  const ms = ours.time.toFixed(1);
  if (theirs) {
    const ratio = ours.time / theirs.time;
    const figure = `${ratio.toFixed(2)} (${ms} / ${theirs.time.toFixed(1)} ms)`;
    report('time', figure, aim, aim && ratio > aim ? 'missed: look into it' : '');
  } else {
    report('time', `${ms} ms`);
  }

  const limits: Record<string, number | undefined> = {...atMost};
  if (aim && theirs) {
    limits.components = Math.min(Math.floor(aim * theirs.counts.components), limits.components ?? Infinity);
  }
  for (const name of Object.keys({...ours.counts, ...limits})) {
    if (!(name in ours.counts)) throw new Error(`The scene doesn't count "${name}"`);
    const other = theirs?.counts[name];
    reportCount(name, ours.counts[name], limits[name], other === undefined ? '' : ` / ${other}`);
  }

  const evaluated = [...new Set(own.steps.flatMap(step => step.modules))];
  for (const [what, paths] of Object.entries(without)) {
    const found = evaluated.filter(file => paths.test(file));
    reportCount('modules', found.length, 0, ` of ${what} `);
    lines.push(...found.slice(0, 5).map(file => `    ${file}`));
  }
  return {lines, isMissed};
}
