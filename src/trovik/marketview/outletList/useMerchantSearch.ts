import {useState} from 'react';
import {isMobileNumber} from '@/shared/isMobileNumber';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {MessageConst} from '@/trovik/texts/MessageConst';

/** The search bar of the outlet list. It searches only on submit. When it is closed, it keeps what was typed. */
export function useMerchantSearch(onSearch: (number: string) => void, onClosed: () => void) {
  const [isOpen, setOpen] = useState(false);
  const [text, onChange] = useState('');

  function onSubmit() {
    if (!text) onErrorHandler({message2: MessageConst.MER_MSG_ENTER_MOBILE_NUMBER});
    else if (isMobileNumber(text)) onSearch(text);
    else onErrorHandler({message2: MessageConst.MER_ENTER_VALID_MOBILE_NUMBER});
  }

  function onClose() {
    setOpen(false);
    onClosed();
  }

  return {isOpen, open: () => setOpen(true), bar: {text, onChange, onSubmit, onClose}};
}
