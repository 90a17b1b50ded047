import type {PreviewHost} from '../../sandbox/preview/run';
import {type Phone, walk} from './phone';

declare const host: PreviewHost;

const NAVIGATION_BAR = 48;

/** Waits until the control stands wholly above that line, and nothing covers or clips it. */
const standsAbove = ({page}: Phone, name: string, line: number) =>
  page.waitForFunction(
    ([label, limit]) => {
      const control = document.querySelector(`[aria-label="${label}"]`);
      const box = control?.getBoundingClientRect();
      if (!box || box.bottom > limit) return false;
      return [box.top + 20, box.bottom - 2].every(y =>
        control?.contains(document.elementFromPoint(box.left + 30, y)),
      );
    },
    [name, line] as const,
  );

walk(
  'keeps a form with large text clear of the keyboard and the navigation bar',
  async phone => {
    const {page, press, type, see, shoot} = phone;
    const height = page.viewportSize()?.height ?? 0;
    await see('Settlement account');
    await page.evaluate(() => host.answer('device.keyboard', true));

    // Typed only once the field stands: the browser would break off the scrolling to show its caret.
    await page.getByRole('textbox', {name: 'Account number'}).click();
    await standsAbove(phone, 'Submit', height / 2);
    await standsAbove(phone, 'Account number', height / 2);
    await type('Account number', '1234');
    await shoot('form over the keyboard');

    // The first error is far above.
    await press('Submit');
    await standsAbove(phone, 'Account holder', height);
    await type('Account number', '1234');
    await press('Submit');
    await standsAbove(phone, 'Account holder', height);

    await press('Kind of account');
    await standsAbove(phone, 'Current', height - NAVIGATION_BAR);
    await shoot('option sheet');
    await press('Current');

    await press('Branch');
    await type('Search', '4999');
    await standsAbove(phone, 'Branch 4999', height / 2);
    await shoot('search over the keyboard');
  },
  '?root=kit&bars&text=130',
);
