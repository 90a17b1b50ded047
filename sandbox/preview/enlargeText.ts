import {PixelRatio, Text, TextInput, type TextProps} from 'react-native';

/** Writes on each element how far its text may grow, because a browser knows no such limit. */
function markLimits(component: unknown) {
  const text = component as {render(props: TextProps & {dataSet?: object}, ref: unknown): unknown};
  const draw = text.render;
  text.render = (props, ref) => {
    const most = props.allowFontScaling === false ? 1 : props.maxFontSizeMultiplier;
    return draw(most ? {...props, dataSet: {most}} : props, ref);
  };
}

/** Enlarges the fonts as the system's text size does. */
export function enlargeText(scale: number): void {
  PixelRatio.getFontScale = () => scale;
  markLimits(Text);
  markLimits(TextInput);
  const enlarged = new WeakMap<HTMLElement, Record<string, string>>();
  new MutationObserver(() => {
    for (const text of document.querySelectorAll<HTMLElement>(
      '[dir=auto], [dir=auto] span, input, textarea',
    )) {
      const done = enlarged.get(text) ?? {};
      const factor = Math.min(scale, Number(text.dataset.most ?? scale));
      for (const measure of ['fontSize', 'lineHeight'] as const) {
        // Sizes from a `StyleSheet` are in a class, not on the element.
        const size = text.style[measure] || (text.dir && getComputedStyle(text)[measure]);
        if (!size.endsWith('px') || size === done[measure]) continue;
        text.style[measure] = `${Number.parseFloat(size) * factor}px`;
        done[measure] = text.style[measure];
      }
      enlarged.set(text, done);
    }
  }).observe(document.body, {childList: true, subtree: true, attributeFilter: ['style']});
}
