import {IfscFinder} from '@/shared/ifsc/IfscFinder';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Cont} from '../constants/Cont';
import {bankDirectory} from './payeeRequests';

interface Props {
  /** Receives the IFSC, which is empty if no branch was chosen. */
  onClick: (ifsc: string) => void;
  onCloseClick: () => void;
}

export const SearchIfsc = ({onClick, onCloseClick}: Props) => (
  <IfscFinder
    directory={bankDirectory}
    title={Cont.SearchIfsc}
    ifscLabel={Cont.ifsc_code}
    height={0.75}
    onClose={onCloseClick}
    buttons={ifsc => <MyButtonPaper title={Cont.DONE} onPress={() => onClick(ifsc)} />}
  />
);
