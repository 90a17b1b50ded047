import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {useImpatience} from '@/shared/ui/impatience';
import {Column} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {TextModal} from '@/trovik/core/widgets/TextModal';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {FseUpgradation} from './FseUpgradation';
import {useCurrentPlace} from './useCurrentPlace';

const close = () => dispatch.showFseLocationWarningPopup(false);

function stay(): void {
  close();
  track(EventConst.CLICK_FSE_LOCATION_WARNING_MODAL_NO_BTN);
}

/** The question with which the registration as a field sales executive begins. */
export function LocationWarningModal() {
  const {pincode} = useCurrentPlace();
  // The loader covers the question until the position is found.
  const isImpatient = useImpatience(!useAppState('toggleLoader'));
  const goOn = useSingleRun(async () => {
    if (isImpatient()) return;
    close();
    track(EventConst.CLICK_FSE_LOCATION_WARNING_MODAL_YES_BTN);
    await FseUpgradation(pincode);
  });

  return (
    <TextModal
      head={
        <Column gap={12} align="center">
          <Picture name="distributorOffice" size={60} />
          <Txt weight="medium" align="center">
            {text.FSE_LOCATION_WARNING_MSG_HINDI}
          </Txt>
        </Column>
      }
      msg1={text.FSE_LOCATION_WARNING_MSG1}
      msg2={text.FSE_LOCATION_WARNING_MSG2}
      left={{label: text.NO_BTN_LABEL, onPress: stay}}
      right={{label: text.YES_BTN_LABEL, onPress: goOn}}
    />
  );
}
