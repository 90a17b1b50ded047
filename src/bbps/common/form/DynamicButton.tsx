/*
 * Draws a form's button, which closes the keyboard before it runs the given action.
 */
import {Button} from '@/shared/ui/Button';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';

export const DynamicButton = ({label, buttonClicked}: {label: string; buttonClicked: () => void}) => (
  <Button
    title={label}
    onPress={() => {
      dismissKeyboard();
      buttonClicked();
    }}
  />
);
