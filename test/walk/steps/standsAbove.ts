import type {Phone} from '../phone';

/** Waits until the whole control is above this line, and nothing covers or cuts it. */
export const standsAbove = ({page}: Phone, name: string, line: number) =>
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
