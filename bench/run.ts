// `npm run bench` plays every scene on the production bundle; `npm run bench -- WORD` those with the word in their
// title or file name. Node runs it without its optimising compilers, since Hermes has none, and on one thread.
import {execFileSync} from 'node:child_process';
import {mkdirSync, readdirSync} from 'node:fs';
import {type Bundle, readBundle} from '~sandbox/android/bundle';
import {type Phone, turnOn} from '~sandbox/android/phone';
import type {Play, Scene, Scenes} from './scene';
import type {Findings} from './stage';
import {verdictOn} from './verdict';

const PLAYS = 7;

const bundles = new Map<string, Bundle>();

function bundleOf(entry: string): Bundle {
  const known = bundles.get(entry);
  if (known) return known;
  const file = `build/bench/${bundles.size}.bundle`;
  mkdirSync('build/bench', {recursive: true});
  execFileSync(
    process.execPath,
    [
      ...['node_modules/react-native/cli.js', 'bundle'],
      ...['--platform', 'android', '--dev', 'false', '--entry-file', entry],
      ...['--bundle-output', file, '--sourcemap-output', `${file}.map`, '--assets-dest', 'build/bench'],
    ],
    {env: {...process.env, CHECKED_SETTINGS: 'settings/development.json'}},
  );
  bundles.set(entry, readBundle(file));
  return bundleOf(entry);
}

const scenesOn = (phone: Phone, file: string): Scenes => phone.load(`bench/scenes/${file}`).scenes;

async function play(file: string, title: string, side: 'own' | 'against', findings: Findings) {
  const phone = turnOn(bundleOf('index.js'));
  const played = scenesOn(phone, file)[title][side] as Play;
  await played(phone.load('bench/stage').newStage(phone, findings));
}

async function startSmallApp(findings: Findings) {
  gc?.();
  const {measure, start, until} = turnOn(bundleOf('bench/smallApp.tsx'));
  findings.steps.push(
    await measure(() => {
      start('small');
      return until('Hello');
    }),
  );
}

const noFindings = (): Findings => ({steps: [], counts: {}});

/** Plays both sides in turn, so that a busy moment of the machine slows both down. */
async function playScene(file: string, title: string, scene: Scene) {
  const playBoth = async (own: Findings, against: Findings) => {
    await play(file, title, 'own', own);
    if (scene.against === 'small app') await startSmallApp(against);
    else if (scene.against) await play(file, title, 'against', against);
  };
  // The first round doesn't count: it also compiles the code, which a phone has as bytecode.
  await playBoth(noFindings(), noFindings());
  const [own, against] = [noFindings(), noFindings()];
  for (let count = 0; count < PLAYS; count++) await playBoth(own, against);
  return verdictOn(scene, own, scene.against && against);
}

/** The title of the scene that is being played. */
let playing: string | undefined;

// Node ends with success as soon as nothing is left to do, even if a scene still awaits a promise of the app.
process.on('exit', () => {
  if (!playing) return;
  console.error(`FAILED The run has ended too early. This scene never ends: ${playing}`);
  process.exitCode = 1;
});

async function main(word: string) {
  const chosen = readdirSync('bench/scenes')
    .flatMap(file =>
      Object.entries(scenesOn(turnOn(bundleOf('index.js')), file)).map(([title, scene]) => ({
        file,
        title,
        scene,
      })),
    )
    .filter(({file, title}) => `${file} ${title}`.toLowerCase().includes(word.toLowerCase()));
  if (chosen.length === 0) throw new Error(`No scene has "${word}" in its title or file name`);

  for (const {file, title, scene} of chosen) {
    playing = title;
    const {lines, isMissed} = await playScene(file, title, scene).catch(reason => ({
      lines: [reason.stack],
      isMissed: true,
    }));
    console.log(['', title, ...lines].join('\n'));
    if (isMissed) process.exitCode = 1;
  }
  playing = undefined;
}

main(process.argv.slice(2).join(' ')).catch(reason => {
  console.error(reason.message);
  process.exitCode = 1;
});
