import type {ReactNode} from 'react';
import {SelectField} from '../ui/SelectField';
import {Sheet} from '../ui/Sheet';
import type {FieldLook} from '../ui/skin';
import {Txt} from '../ui/Txt';
import {type BankDirectory, LEVELS, type Level} from './bankDirectory';
import {useIfscCascade} from './useIfscCascade';

interface Props {
  directory: BankDirectory;
  title: string;
  /** Stands before the IFSC that was found. */
  ifscLabel: string;
  searchLabel?: string;
  /** The part of the window's height that it rises to. */
  height: number;
  look?: Partial<FieldLook>;
  /** Draws a cross. Neither the back key nor a press beside the sheet closes it. */
  onClose?: () => void;
  /** Given the IFSC, which is empty while no branch is chosen. */
  buttons: (ifsc: string) => ReactNode;
}

const labels: Record<Level, string> = {
  bank: 'bank name',
  state: 'select state',
  district: 'select district',
  branch: 'select branch',
};

/** A sheet that finds a branch's IFSC. It is shown for as long as it is drawn, and starts afresh each time. */
export function IfscFinder({directory, ifscLabel, searchLabel, look, buttons, ...sheet}: Props) {
  const {lists, chosen, ifsc, choose} = useIfscCascade(directory);
  return (
    <Sheet {...sheet} buttons={buttons(ifsc)}>
      {LEVELS.map((level, depth) => (
        <SelectField
          key={level}
          label={labels[level]}
          searchable
          searchLabel={searchLabel}
          look={look}
          disabled={depth > chosen.length}
          options={lists.at(depth) ?? []}
          value={chosen.at(depth)?.value}
          onChange={(_, entry) => choose(depth, entry)}
        />
      ))}
      {/* A blank keeps its line free: nothing jumps when the code comes. */}
      <Txt size={16} weight="semiBold" align="center" accessibilityLiveRegion="polite">
        {ifsc ? `${ifscLabel} : ${ifsc}` : ' '}
      </Txt>
    </Sheet>
  );
}
