import {useEffect, useState} from 'react';
import {loadUiConfig} from '../requests/uiConfigRequests';

/** The address of the logo that the bank has configured. It is asked for once `isWanted`; a failure leaves none. */
export function useSchemeLogo(isWanted: boolean): string | undefined {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    if (!isWanted) return;
    loadUiConfig().then(
      entries => setAddress(entries.find(({key}) => key === 'BBPS_CONNECT_LOGO')?.value?.value),
      reason => console.log('The configured logo is not shown:', reason),
    );
  }, [isWanted]);
  return address;
}
