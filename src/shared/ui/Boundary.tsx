import {Component, type ReactNode} from 'react';
import {Banner} from './Banner';
import {Button, ButtonRow} from './Button';
import {Dialog} from './Dialog';
import {Empty} from './Empty';
import {Panel} from './Panel';
import {Screen} from './Screen';
import {useSkin} from './skin';

export interface WayBack {
  /** The button's label, "Go back" if missing. */
  title?: string;
  /** Closes what has failed. */
  go: () => void;
}

/** What the children are. It decides what replaces them. A part needs no way back: the screen around it still works. */
type ContentKind =
  | {
      around: 'part';
      /** Shown instead of the message. */
      instead?: ReactNode;
    }
  | {
      around?: 'screen' | 'sheet content' | 'overlays';
      /** A function is called only when the way back is needed. */
      wayBack: WayBack | (() => WayBack);
    };

type Props = ContentKind & {
  /** What the children show. When it changes, children that have failed are rendered again. */
  source?: unknown;
  children: ReactNode;
};

/** If its children fail to render, shows a message, mostly with a way back. Without it the error ends the host app. */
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
}: Exclude<ContentKind, {around: 'part'}> & {retry: () => void}) {
  const message = <Empty text={useSkin().failureText} />;
  const {title = 'Go back', go} = typeof wayBack === 'function' ? wayBack() : wayBack;
  const goBack = () => {
    go();
    // A screen or sheet closes together with its boundary. The overlays' boundary stays, and must render the next one.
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
