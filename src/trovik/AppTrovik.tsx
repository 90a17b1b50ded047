import {Provider} from 'react-redux';
import {Openings, useNewestOpening} from '@/shared/hooks/useNewestOpening';
import {store} from '@/trovik/core/state/store';
import {AppShell} from './AppShell';

const openings = new Openings();

/** The root "trovik". */
export function AppTrovik() {
  if (!useNewestOpening(openings)) return null;
  return (
    <Provider store={store}>
      <AppShell />
    </Provider>
  );
}
