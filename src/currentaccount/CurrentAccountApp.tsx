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
  // A newer opening, perhaps of another holder, now uses the store. These screens, with a passcode still typed in,
  // would pay from that holder's account. Rendered again later, they begin anew.
  if (!isDrawn) return null;
  return (
    <Provider store={store}>
      <HostStack routes={routes} first="Dashboard" skin={skin} Header={CustomHeader} close={closeHost} />
    </Provider>
  );
}
