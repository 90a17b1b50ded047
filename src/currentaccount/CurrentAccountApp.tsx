import {Provider} from 'react-redux';
import {HostStack} from '@/shared/navigation/HostStack';
import {skin} from './look/skins';
import {routes} from './routes';
import {closeHost, useDrawnOpening} from './state/opening';
import {store} from './state/store';
import {CustomHeader} from './widgets/CustomHeader';

/** The self-service of a current account. */
export function CurrentAccountApp() {
  const isDrawn = useDrawnOpening();
  // Its screens would pay from the next holder's store, with a passcode that is still typed. It begins anew instead.
  if (!isDrawn) return null;
  return (
    <Provider store={store}>
      <HostStack routes={routes} first="Dashboard" skin={skin} Header={CustomHeader} close={closeHost} />
    </Provider>
  );
}
