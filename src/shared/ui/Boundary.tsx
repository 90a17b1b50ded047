import {Component, type ReactNode} from 'react';
import {Button, ButtonRow} from './Button';
import {Dialog} from './Dialog';
import {Empty} from './Empty';
import {Panel} from './Panel';
import {Screen} from './Screen';
import {useSkin} from './skin';

export interface WayBack {
  /** "Go back", unless it leads elsewhere. */
  title?: string;
  /** Takes away what has failed. */
  go: () => void;
}

interface Props {
  /** What the children are, and so what takes their place. */
  around?: 'screen' | 'sheet content' | 'overlays';
  /** Or how to find it, once it is needed. */
  wayBack: WayBack | (() => WayBack);
  children: ReactNode;
}

/** An error while drawing would end the host app. Here it ends in a message, with a way back and another try. */
export class Boundary extends Component<Props, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  render() {
    const {children, ...failure} = this.props;
    if (!this.state.hasFailed) return children;
    return <Failure {...failure} retry={() => this.setState({hasFailed: false})} />;
  }
}

function Failure({around = 'screen', wayBack, retry}: Omit<Props, 'children'> & {retry: () => void}) {
  const message = <Empty text={useSkin().failureText} />;
  const {title = 'Go back', go} = typeof wayBack === 'function' ? wayBack() : wayBack;
  const goBack = () => {
    go();
    // A screen or sheet goes with its boundary; the overlays' stays for the next one.
    if (around === 'overlays') retry();
  };
  const buttons = (
    <ButtonRow>
      {around === 'screen' && <Button kind="outlined" title="Retry" onPress={retry} />}
      <Button title={title} onPress={goBack} />
    </ButtonRow>
  );
  if (around === 'screen') return <Screen footer={buttons}>{message}</Screen>;
  if (around === 'sheet content') return <Panel buttons={buttons}>{message}</Panel>;
  return (
    <Dialog buttons={buttons} onBack={goBack}>
      {message}
    </Dialog>
  );
}
