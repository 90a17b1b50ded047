// Opens every route with its sample scene, on a small phone in dark mode. The pictures go to build/walk/routes.
import {readdirSync} from 'node:fs';
import {parse} from 'node:path';
import type Axe from 'axe-core';
import {COLORS} from '@/trovik/core/look/colors';
import type {PreviewHost} from '~sandbox/preview/run';
import {type Phone, phone} from './phone';

declare const host: PreviewHost;
declare const axe: typeof Axe;
type Addresses = typeof import('~sandbox/roots/addresses');

const features = readdirSync(`${__dirname}/../../sandbox/roots/scenes`).map(file => parse(file).name);
const wanted = new RegExp(process.env.ROUTES ?? '', 'i');

/** The bank prescribes these colours for texts, or behind white texts. Some are too pale for axe. */
const banksColours = [
  ...Object.values(COLORS),
  ...['#027BFC', '#12853D', '#87888A', '#9F9F9F', '#E40000'],
  ...['#4887D1', '#588F64', '#62C744', '#FF0000', '#FFBB00'],
  ...['#228B22', '#808080'],
].map(colour => colour.toLowerCase());

/** Rules that matter only in a browser: for its page, its outline and its tab key. */
const skippedRules = [
  'html-has-lang',
  'bypass',
  'region',
  'landmark-one-main',
  'page-has-heading-one',
  'heading-order',
  'scrollable-region-focusable',
  'aria-hidden-focus',
];

const findFaults = ({page}: Phone) =>
  page.evaluate(
    async ([skipped, prescribed]) => {
      if (!document.querySelector('#root *')) return ['nothing is drawn'];
      const rules = Object.fromEntries(skipped.map(rule => [rule, {enabled: false}]));
      const {violations} = await axe.run({
        rules,
        iframes: false,
        selectors: false,
        elementRef: true,
        resultTypes: ['violations'],
      });
      const isDimmed = (view?: Element | null): boolean =>
        !!view && (getComputedStyle(view).opacity !== '1' || isDimmed(view.parentElement));
      const isPrescribed = ({any: [{data}], element}: Axe.NodeResult) =>
        prescribed.includes(data.fgColor === '#ffffff' ? data.bgColor : data.fgColor) || isDimmed(element);
      return violations.flatMap(({id, help, nodes}) =>
        nodes
          .filter(node => id !== 'color-contrast' || !isPrescribed(node))
          .map(({html}) => `${help} (${id}): ${html.slice(0, 200)}`),
      );
    },
    [skippedRules, banksColours],
  );

async function darkPhone() {
  const walker = await phone('phone');
  await walker.page.emulateMedia({colorScheme: 'dark'});
  await walker.page.addScriptTag({path: require.resolve('axe-core/axe.min.js')});
  return walker;
}

/** Phones that the next feature can use: loading the page takes as long as opening several routes. */
const idle: Phone[] = [];

const names: string[] = [];

test.concurrent.each([...features, 'others'])('%s', async feature => {
  const walker = idle.pop() ?? (await darkPhone());
  const {page, errors, load, shoot} = walker;
  const addresses = await load<Addresses>('sandbox/roots/addresses.ts');
  const scenes = (await addresses.evaluate(({addressesByFeature}) => addressesByFeature()))[feature];
  names.push(...scenes.map(({name}) => name));
  const faults: string[] = [];
  for (const {name, address} of scenes.filter(({name}) => wanted.test(name))) {
    await page.evaluate(to => host.visit(to), address).catch(reason => errors.push(reason.message));
    await shoot(`routes/${feature}/${name.replace(':', '-')}`);
    const found = [...(await findFaults(walker)), ...errors.splice(0)];
    faults.push(...found.map(fault => `${name}: ${fault}`));
  }
  idle.push(walker);
  expect(faults).toEqual([]);
});

afterAll(() => {
  if (!names.some(name => wanted.test(name)))
    throw new Error(`No route has a name like ${wanted}. There are: ${names.join(', ')}`);
});
