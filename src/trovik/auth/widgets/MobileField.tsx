import type {ComponentProps} from 'react';
import {CustomTextInput} from '@/trovik/core/widgets/CustomTextInput';

type Passed = 'label' | 'text' | 'onChange' | 'next' | 'submit';

export const MobileField = (props: Pick<ComponentProps<typeof CustomTextInput>, Passed>) => (
  <CustomTextInput {...props} keyboardType="number-pad" maxLength={10} />
);
