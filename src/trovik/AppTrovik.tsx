import {Provider} from 'react-redux';
import {AppShell} from './AppShell';
import {store} from './core/state/store';

/** The field-force app. */
export const AppTrovik = () => (
  <Provider store={store}>
    <AppShell />
  </Provider>
);
