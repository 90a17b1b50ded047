import type {ErrorInfo} from './records';
import {actions} from './state';
import {store} from './store';

/** Switches the loader off and shows the global popup: the one way to tell the user of a failure. */
export function onErrorHandler(info: Partial<Omit<ErrorInfo, 'flag' | 'isTTS'>>): void {
  store.dispatch(actions.toggleLoader(false));
  store.dispatch(
    actions.showError({
      message1: '',
      message2: '',
      type: '',
      showOkButton: true,
      ...info,
      flag: true,
      isTTS: store.getState().getCategory === 'RET',
    }),
  );
}
