import type {ComponentProps} from 'react';
import {MaskedTextInput} from '@/trovik/core/widgets/MaskedTextInput';

type Passed = 'label' | 'text' | 'onChange' | 'eyeEvent' | 'next' | 'submit' | 'ref';

export const PasswordField = (props: Pick<ComponentProps<typeof MaskedTextInput>, Passed>) => (
  <MaskedTextInput {...props} secret="password" maxLength={20} />
);
