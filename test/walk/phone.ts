// A phone for walks: the preview in headless Chromium. Walks find everything by what a user sees or hears.
import {existsSync} from 'node:fs';
import {delimiter} from 'node:path';
import {type Browser, chromium, type JSHandle, type Locator, type Page, type Request} from 'playwright-core';
import type {BankRequest} from '~sandbox/bank/request';

const sizes = {
  phone: {width: 360, height: 640},
  tablet: {width: 800, height: 1280},
  wide: {width: 1280, height: 800},
};
type Size = keyof typeof sizes;

const roles = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'menuitem', 'combobox'] as const;

/** The control that has this accessible name. */
export const controlIn = (page: Pick<Page, 'getByRole'>, name: string) =>
  roles.map(role => page.getByRole(role, {name, exact: true})).reduce((all, one) => all.or(one));

declare const window: {isPressed?: boolean; lastTouch?: MouseEvent};

/** Runs in the page, and notes in `isPressed` whether the finger was lifted on the control that it came down on. */
function watchPresses(controls: string) {
  addEventListener('mousedown', lastTouch => Object.assign(window, {isPressed: false, lastTouch}), true);
  addEventListener(
    'click',
    ({target}) => Object.assign(window, {isPressed: !!(target as Element).closest(controls)}),
    true,
  );
}

/**
 * Runs in the page. Returns how many milliseconds a user still waits before pressing this control, because the last
 * touch was at the same spot. The app ignores a quicker press if the control has only just come up there.
 */
function restBefore(control: Element) {
  const touch = window.lastTouch;
  if (!touch) return 0;
  const {x, y, width, height} = control.getBoundingClientRect();
  const [right, down] = [touch.clientX - x - width / 2, touch.clientY - y - height / 2];
  // A sheet that slides in passes the spots below its place, and may be pressed on its way.
  let way = 0;
  for (let box: Element | null = control; box; box = box.parentElement)
    way += new DOMMatrix(getComputedStyle(box).transform).m42;
  const isSameSpot = Math.abs(right) < 50 && down < 50 && down > -way - 50;
  // The time of an event is real, even if the page's clock isn't.
  return isSameSpot ? Math.max(0, 500 + touch.timeStamp - new Event('now').timeStamp) : 0;
}

export async function clickCalmly(control: Locator) {
  await control.page().waitForTimeout(await control.evaluate(restBefore));
  await control.click();
}

/**
 * Presses until it works, as a user does. On a busy machine a sheet that slides in may seem to have stopped, but has
 * moved on when the finger is lifted, so nothing is pressed.
 */
export async function tap(control: Locator) {
  do await clickCalmly(control);
  while (!(await control.page().evaluate(() => window.isPressed)));
}

let browser: Promise<Browser> | undefined;

function launch() {
  const folders = process.env.PATH?.split(delimiter) ?? [];
  const executablePath = folders.map(folder => `${folder}/chromium`).find(existsSync);
  // With these features Chromium renders two hidden pages for each of ours.
  const spared = '--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,SpareRendererForSitePerProcess';
  // Without a path, Playwright looks for Chrome where it is usually installed.
  return chromium.launch({channel: 'chrome', executablePath, args: ['--no-sandbox', spared]});
}

/** Opens the preview; `query` goes with the address, as in '?build=debug'. Without one the splash is skipped. */
export async function phone(size: Size, query = '?open=login') {
  browser ??= launch();
  // Each page has its own context and cookies, and so its own session at the bank.
  const page = await (await browser).newPage({viewport: sizes[size]});
  page.setDefaultTimeout(30_000);
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.stack ?? error.message));
  page.on('console', message => {
    if (message.type() === 'error') errors.push(`${message.text()} (${message.location().url})`);
  });
  const unanswered = new Set<Request>();
  page.on('request', request => request.resourceType() === 'fetch' && unanswered.add(request));
  page.on('requestfinished', request => unanswered.delete(request));
  page.on('requestfailed', request => unanswered.delete(request));
  await page.addInitScript(
    watchPresses,
    ['a', 'button', 'input', ...roles.map(role => `[role=${role}]`)].join(),
  );
  await page.goto(`${process.env.PREVIEW}/preview${query}`);
  // A walk is quicker than a user: it would begin while its scene is still being opened.
  await page.evaluate('window.host?.ready');

  const control = (name: string) => controlIn(page, name);
  const text = (part: string) => page.getByText(part).filter({visible: true}).first();
  const press = (name: string) => tap(control(name));
  async function type(field: string, value: string) {
    const box = page.getByRole('textbox', {name: field, exact: true});
    // Waits until a finger could reach the field. `fill` alone also fills one under the loader, where a reply may then
    // overwrite the text.
    await box.click({trial: true});
    await box.fill(value);
  }
  const see = (part: string) => text(part).waitFor();
  async function untilAnswered() {
    while (unanswered.size > 0) await page.waitForTimeout(20);
  }

  return {
    page,
    errors,
    control,
    press,
    async pressEach(...names: string[]) {
      for (const name of names) await press(name);
    },
    type,
    see,
    miss: (part: string) => text(part).waitFor({state: 'hidden'}),
    /** Signs in, from the splash or the sign-in form. */
    async logIn(mobileNo: string, password = 'Agent@123') {
      await see('Log in');
      await type('Mobile number', mobileNo);
      await type('Password', password);
      await press('Log in');
    },
    /** What the bank has been asked so far, in clear and oldest first. */
    async bankLog(): Promise<BankRequest[]> {
      await untilAnswered();
      return (await page.request.get(`${process.env.PREVIEW}/bank/log`)).json();
    },
    /** Sets an installed clock forward once every request is answered: otherwise a time limit could pass on the way. */
    async skip(ms: number) {
      await untilAnswered();
      await page.clock.runFor(ms);
    },
    shoot: (name: string) => shoot(page, `build/walk/${name}-${size}.png`),
    /** A module of the running app, as in `(await load<typeof import('…')>('src/…/store.ts')).evaluate(…)`. */
    load: <Module>(path: string) => load<Module>(page, path),
  };
}

export type Phone = Awaited<ReturnType<typeof phone>>;

/** Takes the picture once nothing moves any more, or after a few tries if something never stops. */
async function shoot(page: Page, path: string) {
  let last: Buffer | undefined;
  for (let tries = 0; tries < 10; tries++) {
    const next = await page.screenshot({path, animations: 'disabled'});
    if (last?.equals(next)) return;
    last = next;
  }
}

async function load<Module>(page: Page, path: string) {
  const module = await page.evaluateHandle(wanted => {
    // The development bundle knows its modules by their paths.
    const metro = (window as unknown as {__r: Metro}).__r;
    const [id] = [...metro.getModules()].find(([, {verboseName}]) => verboseName === wanted) ?? [];
    if (id === undefined) throw new Error(`The app has no module ${wanted}`);
    return metro(id);
  }, path);
  return module as JSHandle<Module>;
}

interface Metro {
  (id: number): unknown;
  getModules(): Map<number, {verboseName?: string}>;
}

/**
 * Declares a walk in these sizes. It fails on any error that the page reports, and leaves a picture of where it
 * failed.
 */
const walkIn =
  (...walked: Size[]) =>
  (title: string, steps: (phone: Phone) => Promise<void>, query?: string) => {
    test.concurrent.each(walked)(`${title} (%s)`, async size => {
      const walker = await phone(size, query);
      try {
        await steps(walker);
        expect(walker.errors).toEqual([]);
      } catch (reason) {
        await walker.shoot(`failed ${title}`);
        if (reason instanceof Error)
          reason.message += `\n\nThe page reported: ${walker.errors.join('\n') || 'nothing'}`;
        throw reason;
      } finally {
        await walker.page.close();
      }
    });
  };

export const walk = walkIn('phone', 'tablet');
export const walkOnPhone = walkIn('phone');

afterAll(async () => (await browser)?.close());
