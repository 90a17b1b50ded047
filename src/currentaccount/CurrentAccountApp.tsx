import {Provider} from 'react-redux';
import {HostStack} from '../shared/navigation/HostStack';
import {skin} from './look/skins';
import {routes} from './routes';
import {closeHost, useOpening} from './state/opening';
import {store} from './state/store';
import {CustomHeader} from './widgets/CustomHeader';

/** The self-service of a current account. */
export function CurrentAccountApp() {
  useOpening();
  return (
    <Provider store={store}>
      <HostStack routes={routes} first="Dashboard" skin={skin} Header={CustomHeader} close={closeHost} />
    </Provider>
  );
}
