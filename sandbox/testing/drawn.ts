// For tests: what is rendered under a label, and what a screen reader tells of it.
import {screen} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import {plainSkin} from '@/shared/ui/skin';

type Element = ReturnType<typeof screen.getByText>;

const isDrawn = ({type}: {type: unknown}) => typeof type === 'string';

/** The value under each label with this text, whether it is a field or not. */
export const textsUnder = (label: string): string[] =>
  screen.getAllByText(label).map(({parent}) => {
    let box = parent;
    while (box && !isDrawn(box)) box = box.parent;
    const value = box?.findAll(isDrawn)[2];
    return value?.props.value ?? value?.children.join('') ?? '';
  });

/** Those of the labels whose field is marked as wrong. */
export const marked = (labels: string[]): string[] =>
  labels.filter(label => {
    const {style} = screen.getByText(new RegExp(`^${label}\\*?$`)).props;
    return StyleSheet.flatten(style).color === plainSkin.colors.error;
  });

/** What Android's screen reader says. A view's label, or that it is busy, takes the place of the texts in it. */
export function heard({props, children}: Element): string[] {
  const own = props.accessibilityLabel || (props['aria-busy'] && 'busy');
  return own
    ? [own]
    : children.flatMap((child: Element | string) => (typeof child === 'string' ? child : heard(child)));
}

/** Whether a screen reader announces by itself what appears here. On Android the view must not be collapsable. */
export function isAnnounced(element: Element): boolean {
  const {accessibilityLiveRegion, collapsable} = element.props;
  if (accessibilityLiveRegion) return accessibilityLiveRegion === 'polite' && collapsable === false;
  return !!element.parent && isAnnounced(element.parent);
}
