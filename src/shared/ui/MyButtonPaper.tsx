import {Button, type ButtonProps} from './Button';
import {useSkin} from './skin';

/** The main button of a screen or a dialog, in capitals where the skin wants them. */
export function MyButtonPaper({title, ...button}: ButtonProps) {
  const {inCapitals} = useSkin().button;
  return <Button {...button} title={inCapitals ? title.toUpperCase() : title} />;
}
