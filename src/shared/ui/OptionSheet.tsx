import {OptionList, type OptionListProps} from './OptionList';
import {Sheet} from './Sheet';

interface Props<Value> extends OptionListProps<Value> {
  title?: string;
  /** Called by the cross, the back key, and a press beside the sheet. After a tap on an option the caller closes it. */
  onClose: () => void;
}

export const OptionSheet = <Value,>({title, onClose, ...list}: Props<Value>) => (
  <Sheet
    bare
    title={title}
    // With a search the height is fixed: the sheet must not shrink together with the list.
    height={list.searchable || list.options.length > 8 ? 0.8 : undefined}
    onClose={onClose}
    onBack={onClose}
    onOutside={onClose}
  >
    <OptionList {...list} />
  </Sheet>
);
