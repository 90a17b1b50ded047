import type {ParamListBase} from '@react-navigation/native';
import {type ComponentProps, useState} from 'react';
import {HostStack} from '../../../shared/navigation/HostStack';
import {Header} from './Header';
import {createOpening, OpeningContext} from './opening';

type Props<List extends ParamListBase> = Omit<ComponentProps<typeof HostStack<List>>, 'Header' | 'close'> & {
  /** Closes the host's screen. */
  finishActivity: () => void;
};

/** One opening of bill payment, in either edition. */
export function BillStack<List extends ParamListBase>({finishActivity, ...stack}: Props<List>) {
  const [opening] = useState(() => createOpening(finishActivity));
  return (
    <OpeningContext value={opening}>
      <HostStack {...stack} Header={Header} close={opening.close} />
    </OpeningContext>
  );
}
