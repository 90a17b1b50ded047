import type {ReactNode} from 'react';
import {Column} from '../ui/layout';
import {SelectField} from '../ui/SelectField';
import {Sheet} from '../ui/Sheet';
import type {FieldLook} from '../ui/skin';
import {Txt} from '../ui/Txt';
import {type BankDirectory, LEVELS, type Level} from './bankDirectory';
import {useIfscCascade} from './useIfscCascade';

interface Props {
  directory: BankDirectory;
  title: string;
  /** Shown before the IFSC that was found. */
  ifscLabel: string;
  searchLabel?: string;
  /** The sheet's height, as a part of the window's. */
  height: number;
  look?: Partial<FieldLook>;
  /**
   * Called by a cross, which is rendered only with it. Neither the back key nor a press beside the sheet closes that.
   */
  onClose?: () => void;
  /** Renders the buttons. The IFSC is empty while no branch is chosen. */
  buttons: (ifsc: string) => ReactNode;
}

const labels: Record<Level, string> = {
  bank: 'bank name',
  state: 'select state',
  district: 'select district',
  branch: 'select branch',
};

/** A sheet in which the user finds a branch's IFSC. It is shown while it is rendered, and starts empty each time. */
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
          // A list that is on its way, or was lost, stays blank.
          emptyText={lists.at(depth)?.length ? 'No Data Found' : undefined}
          value={chosen.at(depth)?.value}
          onChange={(_, entry) => choose(depth, entry)}
        />
      ))}
      <Column live>
        {/* The blank keeps the line's place, so that nothing moves when the code appears. */}
        <Txt size={16} weight="semiBold" align="center">
          {ifsc ? `${ifscLabel} : ${ifsc}` : ' '}
        </Txt>
      </Column>
    </Sheet>
  );
}
