import {MaskedTextInput} from '../../core/widgets/MaskedTextInput';

interface Props {
  label: string;
  text: string;
  onChange: (text: string) => void;
  /** Logged when the eye is pressed. */
  eyeEvent: string;
}

export const PasswordField = (props: Props) => (
  <MaskedTextInput {...props} secret="password" maxLength={20} />
);
