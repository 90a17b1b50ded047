import {PixelRatio} from 'react-native';

/** Enlarges every font as the system's text size does, also those that a phone would leave alone. */
export function enlargeText(scale: number): void {
  PixelRatio.getFontScale = () => scale;
  const enlarged = new WeakMap<HTMLElement, Record<string, string>>();
  new MutationObserver(() => {
    for (const text of document.querySelectorAll<HTMLElement>(
      '[dir=auto], [dir=auto] span, input, textarea',
    )) {
      const done = enlarged.get(text) ?? {};
      for (const measure of ['fontSize', 'lineHeight'] as const) {
        const size = text.style[measure];
        if (!size || size === done[measure]) continue;
        text.style[measure] = `${Number.parseFloat(size) * scale}px`;
        done[measure] = text.style[measure];
      }
      enlarged.set(text, done);
    }
  }).observe(document.body, {childList: true, subtree: true, attributeFilter: ['style']});
}
