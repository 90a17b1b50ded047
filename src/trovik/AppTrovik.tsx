import {Provider} from 'react-redux';
import {Openings, useNewestOpening} from '../shared/hooks/useNewestOpening';
import {AppShell} from './AppShell';
import {store} from './core/state/store';

const openings = new Openings();

/** The field-force app. */
export function AppTrovik() {
  if (!useNewestOpening(openings)) return null;
  return (
    <Provider store={store}>
      <AppShell />
    </Provider>
  );
}
