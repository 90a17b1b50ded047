import {OptionList, type OptionListProps} from './OptionList';
import {Sheet} from './Sheet';

interface Props<Value> extends OptionListProps<Value> {
  title?: string;
  /** The cross, the back key, a press beside the sheet. A tap on an option closes nothing: that is the caller's. */
  onClose: () => void;
  /** The part of the window's height that it rises to. */
  height?: number;
}

export const OptionSheet = <Value,>({title, onClose, height, ...list}: Props<Value>) => (
  <Sheet
    bare
    title={title}
    // A sheet that is searched keeps its height while the list shrinks.
    height={height ?? (list.searchable || list.options.length > 8 ? 0.8 : undefined)}
    onClose={onClose}
    onBack={onClose}
    onOutside={onClose}
  >
    <OptionList {...list} />
  </Sheet>
);
