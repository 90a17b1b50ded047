import {useEffect, useEffectEvent, useState} from 'react';
import {useLife} from '@/bbps/common/shell/OpeningContext';
import {loadUiConfig} from '../requests/uiConfigRequests';

/** The address of the logo that the bank has configured. Requested once `isWanted` is true; missing if that fails. */
export function useSchemeLogo(isWanted: boolean): string | undefined {
  const [address, setAddress] = useState<string>();
  const life = useLife();
  const load = useEffectEvent(() =>
    loadUiConfig(life).then(
      entries => setAddress(entries.find(({key}) => key === 'BBPS_CONNECT_LOGO')?.value?.value),
      reason => console.log('The configured logo is not shown:', reason),
    ),
  );
  useEffect(() => {
    if (isWanted) void load();
  }, [isWanted]);
  return address;
}
