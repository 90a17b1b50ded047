import type {ParamListBase} from '@react-navigation/native';
import {type ComponentProps, useState} from 'react';
import {showToast} from '@/device/toast';
import {HostStack} from '@/shared/navigation/HostStack';
import {Header} from './Header';
import {OpeningContext} from './OpeningContext';

type Props<List extends ParamListBase> = Omit<ComponentProps<typeof HostStack<List>>, 'Header' | 'close'> & {
  /** Closes the host's screen. */
  finishActivity: () => void;
};

/** One opening of bill payment, in either edition. */
export function BillStack<List extends ParamListBase>({finishActivity, ...stack}: Props<List>) {
  const [life, setLife] = useState(() => new AbortController());

  function close() {
    try {
      finishActivity();
    } catch (reason) {
      return showToast(String(reason));
    }
    life.abort();
    // If the host stays open after all, work that begins from now on must not count as stopped.
    setLife(new AbortController());
  }

  return (
    <OpeningContext value={{life: life.signal, close}}>
      <HostStack {...stack} Header={Header} close={close} />
    </OpeningContext>
  );
}
