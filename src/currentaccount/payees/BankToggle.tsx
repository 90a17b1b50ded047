import {Cont} from '../constants/Cont';
import {ToggleButton} from '../widgets/ToggleButton';

interface Props {
  isWithinBank: boolean;
  onChange: (isWithinBank: boolean) => void;
}

const sides = [
  [Cont.within_VTM, true],
  [Cont.other_banks, false],
] as const;

export const BankToggle = ({isWithinBank, onChange}: Props) => (
  <ToggleButton sides={sides} value={isWithinBank} onChange={onChange} />
);
