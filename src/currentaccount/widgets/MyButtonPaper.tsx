import {Button, type ButtonProps} from '@/shared/ui/Button';

/** The main button. */
export const MyButtonPaper = ({title, ...button}: ButtonProps) => (
  <Button {...button} title={title.toUpperCase()} />
);
