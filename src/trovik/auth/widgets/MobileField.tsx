import {CustomTextInput} from '../../core/widgets/CustomTextInput';

interface Props {
  label: string;
  text: string;
  onChange: (text: string) => void;
  disabled?: boolean;
}

export const MobileField = (props: Props) => (
  <CustomTextInput {...props} keyboardType="number-pad" maxLength={10} />
);
