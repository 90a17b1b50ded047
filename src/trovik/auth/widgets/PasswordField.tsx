import type {ComponentProps} from 'react';
import {MaskedTextInput} from '@/trovik/core/widgets/MaskedTextInput';
import {MessageConst} from '@/trovik/texts/MessageConst';

type Passed = 'label' | 'text' | 'error' | 'onChange' | 'eyeEvent' | 'submit';

export const PasswordField = (props: Pick<ComponentProps<typeof MaskedTextInput>, Passed>) => (
  <MaskedTextInput {...props} secret="password" maxLength={MessageConst.LONGEST_PASSWORD} />
);
