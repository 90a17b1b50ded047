import {useState} from 'react';
import {isTenDigits, regexOnlyMobileNumbers} from '@/trovik/core/validators';

/** For a screen whose only field is a mobile number. `incompleteMessage` is the error under an incomplete one. */
export function useMobileEntry(incompleteMessage: string) {
  const [mobileNo, setMobileNo] = useState('');
  const [error, setError] = useState('');

  function onChange(text: string) {
    setMobileNo(regexOnlyMobileNumbers(text));
    setError('');
  }

  return {
    mobileNo,
    field: {text: mobileNo, onChange, error, keyboardType: 'number-pad', maxLength: 10} as const,
    clear: () => setMobileNo(''),
    passes(): boolean {
      if (!isTenDigits(mobileNo)) setError(incompleteMessage);
      return isTenDigits(mobileNo);
    },
  };
}
