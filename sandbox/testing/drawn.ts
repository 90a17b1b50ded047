// For tests: what is drawn under a label, and what a screen reader tells of it.
import {screen} from '@testing-library/react-native';

const isDrawn = ({type}: {type: unknown}) => typeof type === 'string';

/** What stands under each label of these words, whether it can be changed or not. */
export const textsUnder = (label: string): string[] =>
  screen.getAllByText(label).map(({parent}) => {
    let box = parent;
    while (box && !isDrawn(box)) box = box.parent;
    const value = box?.findAll(isDrawn)[2];
    return value?.props.value ?? value?.children.join('') ?? '';
  });

/** Whether a screen reader tells by itself of what comes here. Android drops a live region that may be flattened away. */
export function isAnnounced(element: ReturnType<typeof screen.getByText>): boolean {
  const {accessibilityLiveRegion, collapsable} = element.props;
  if (accessibilityLiveRegion) return accessibilityLiveRegion === 'polite' && collapsable === false;
  return !!element.parent && isAnnounced(element.parent);
}
