import {Component, type ReactNode} from 'react';
import {Banner} from './Banner';
import {Button, ButtonRow} from './Button';
import {Dialog} from './Dialog';
import {Empty} from './Empty';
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
      around?: 'screen' | 'overlay';
      /** A function is called only when the way back is needed. */
      wayBack: WayBack | (() => WayBack);
    };

type Props = ContentKind & {
  /** What the children show. When it changes, children that have failed are rendered again. */
  source?: unknown;
  children: ReactNode;
};

interface State {
  hasFailed: boolean;
  hasMessage: boolean;
}

/** If its children fail to render, shows a message, mostly with a way back. Without it the error ends the host app. */
export class Boundary extends Component<Props, State> {
  state: State = {hasFailed: false, hasMessage: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  // After a failure React creates all that is new a second time. Android shows a window as soon as it is created, so the
  // first one would stay, unseen, and take every touch. That is why the message, which may be a window, only comes
  // afterwards, and why no boundary stands within a window.
  componentDidCatch() {
    this.setState({hasMessage: true});
  }

  retry = () => this.setState({hasFailed: false, hasMessage: false});

  componentDidUpdate(former: Props) {
    if (this.state.hasMessage && former.source !== this.props.source) this.retry();
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    if (!this.state.hasMessage) return null;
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
    // A screen or sheet closes together with its boundary. The one around all overlays stays, and must render the next.
    if (around === 'overlay') retry();
  };
  const buttons = (
    <ButtonRow>
      {around === 'screen' && <Button kind="outlined" title="Retry" onPress={retry} />}
      <Button title={title} onPress={goBack} />
    </ButtonRow>
  );
  if (around === 'screen') return <Screen footer={buttons}>{message}</Screen>;
  return (
    <Dialog buttons={buttons} onBack={goBack}>
      {message}
    </Dialog>
  );
}
