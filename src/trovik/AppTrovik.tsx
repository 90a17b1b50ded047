import {Provider} from 'react-redux';
import {useNewestOpening} from '../shared/hooks/useNewestOpening';
import {AppShell} from './AppShell';
import {store} from './core/state/store';

/** The field-force app. */
export function AppTrovik() {
  if (!useNewestOpening()) return null;
  return (
    <Provider store={store}>
      <AppShell />
    </Provider>
  );
}
