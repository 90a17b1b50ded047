import {Component, type ReactNode} from 'react';
import {Banner} from './Banner';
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

/** What the children are, and so what takes their place. A part needs no way back: the screen around it goes on. */
type Place =
  | {
      around: 'part';
      /** In place of the message. */
      instead?: ReactNode;
    }
  | {
      around?: 'screen' | 'sheet content' | 'overlays';
      /** Or how to find it, once it is needed. */
      wayBack: WayBack | (() => WayBack);
    };

type Props = Place & {
  /** What the children are drawn from: with another one they get another try. */
  source?: unknown;
  children: ReactNode;
};

/** An error while drawing would end the host app. Here it ends in a message, with a way back and another try. */
export class Boundary extends Component<Props, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  retry = () => this.setState({hasFailed: false});

  componentDidUpdate(former: Props, {hasFailed}: {hasFailed: boolean}) {
    if (hasFailed && former.source !== this.props.source) this.retry();
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    if (this.props.around === 'part') return this.props.instead ?? <FailedPart />;
    return <Failure around={this.props.around} wayBack={this.props.wayBack} retry={this.retry} />;
  }
}

const FailedPart = () => <Banner mood="error">{useSkin().failureText}</Banner>;

function Failure({
  around = 'screen',
  wayBack,
  retry,
}: Exclude<Place, {around: 'part'}> & {retry: () => void}) {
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
