/*
 * Asks whether a member shall really be deactivated. It keeps no state: the parent shows it, and
 * must take it away again in both callbacks. Going back counts as No.
 */
import {Button, ButtonRow} from '@/shared/ui/Button';
import {Dialog} from '@/shared/ui/Dialog';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {CommonConst} from '@/trovik/texts/CommonConst';

export const DeactivateUser = ({onYes, onNo}: {onYes: () => void; onNo: () => void}) => (
  <Dialog
    head={<Picture name="warning" size={56} />}
    onBack={onNo}
    buttons={
      <ButtonRow>
        <Button title={CommonConst.YES_BTN_LABEL} onPress={onYes} />
        <Button title={CommonConst.NO_BTN_LABEL} kind="outlined" onPress={onNo} />
      </ButtonRow>
    }
  >
    <Txt size={16} align="center">
      {CommonConst.DeactivateUser_MSG}
    </Txt>
  </Dialog>
);
