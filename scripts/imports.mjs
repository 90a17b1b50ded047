// Checks which files import which, by the rules of .dependency-cruiser.js. It also fails if no file was read, which
// dependency-cruiser itself accepts.
import {spawnSync} from 'node:child_process';

const cruiser = 'node_modules/dependency-cruiser/bin/dependency-cruise.mjs';
const {status, stdout} = spawnSync(
  process.execPath,
  [cruiser, 'index.js', 'src', 'sandbox', 'test', '--no-progress'],
  {encoding: 'utf8', stdio: ['ignore', 'pipe', 'inherit']},
);
process.stdout.write(stdout);
if (status !== 0 || !/\b[1-9]\d* modules/.test(stdout)) process.exit(1);
