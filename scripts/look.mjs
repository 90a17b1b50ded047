// Opens the routes of all features in a browser, or those of one: `npm run look -- attendance`
import {spawnSync} from 'node:child_process';
import {readdirSync} from 'node:fs';
import {parse} from 'node:path';

const wanted = process.argv.slice(2).join(' ');
const features = [...readdirSync('sandbox/roots/scenes').map(file => parse(file).name), 'others'];

// Jest would skip them all, and pass.
if (!features.some(name => new RegExp(wanted, 'i').test(name))) {
  console.error(`There is no feature "${wanted}". There are: ${features.join(', ')}`);
  process.exit(1);
}

const jest = ['node_modules/jest/bin/jest.js', '--config', 'jest.walk.config.js'];
const {status} = spawnSync(process.execPath, [...jest, 'routes.walk', `--testNamePattern=${wanted}`], {
  stdio: 'inherit',
});
process.exit(status ?? 1);
