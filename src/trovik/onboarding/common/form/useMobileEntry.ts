import {useState} from 'react';
import {isTenDigits, regexOnlyMobileNumbers} from '@/trovik/core/validators';

/** A screen's one field, for a mobile number. `complaint` stands under one that is incomplete. */
export function useMobileEntry(complaint: string) {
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
      if (!isTenDigits(mobileNo)) setError(complaint);
      return isTenDigits(mobileNo);
    },
  };
}
