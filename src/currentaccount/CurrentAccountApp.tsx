import {finishActivity} from '../host/RNUtils';
import {HostStack} from '../shared/navigation/HostStack';
import {plainSkin} from '../shared/ui/skin';

/** The self-service of a current account. */
export const CurrentAccountApp = () => (
  <HostStack<{Dashboard: undefined}>
    routes={{Dashboard: {closesHost: true}}}
    first="Dashboard"
    skin={plainSkin}
    Header={() => null}
    close={finishActivity}
  />
);
