import {CustomTextInput, type CustomTextInputProps} from '@/shared/ui/CustomTextInput';

type Passed = 'label' | 'text' | 'error' | 'onChange' | 'submit';

export const MobileField = (props: Pick<CustomTextInputProps, Passed>) => (
  <CustomTextInput {...props} keyboardType="number-pad" maxLength={10} />
);
