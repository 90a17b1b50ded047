// `npm run bench`: what the app costs, beside small apps of the same libraries and beside bare calls.
import {bundle} from './bundle.mjs';
import {measureDay} from './day.mjs';
import {measureStart} from './start.mjs';
import {row} from './table.mjs';

const plain = await bundle('bench/plain.tsx');
row('', 'figure', 'aim');
await measureStart(plain);
await measureDay(plain);
// The apps that were started would go on.
process.exit();
