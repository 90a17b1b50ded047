/*
 * Shows one of two views: a waiting ring while usePanAadharCheck reads the statuses, or the form
 * once details are asked for. A popup can lie over the form or take the ring's place. Over the
 * form its button just closes it; otherwise the button leaves the screen, because there is nothing
 * to go on with.
 */
import {useIsFocused} from '@react-navigation/native';
import {useBackKey} from '@/shared/hooks/useBackKey';
import {leave} from '@/shared/navigation/leave';
import {LoadingRing} from '@/shared/ui/LoadingRing';
import {Column} from '@/shared/ui/layout';
import {Heading} from '@/shared/ui/Txt';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {Color} from '@/trovik/onboarding/common/widgets/theme';
import {useDeadBackKey} from '../common/steps/useDeadBackKey';
import {Cont} from '../common/tables/Cont';
import {codeLine} from '../common/widgets/ErrorLines';
import {OkPopup} from '../common/widgets/OkPopup';
import {PanDetailsForm} from './PanDetailsForm';
import {usePanAadharCheck} from './usePanAadharCheck';

/** Waits for the bank's checks of the PAN and the Aadhaar number. */
export function PanAadharCheck({navigation}: ScreenProps) {
  const {requested, popup, isBusy, sendDetails, closePopup} = usePanAadharCheck();
  const toDocuments = () => leave(navigation);
  useDeadBackKey();
  // Active while the form is open and idle. During the reads or a request the key stays dead, so
  // the customer can't leave halfway. Returning true marks the press as handled.
  useBackKey(!!requested && !isBusy, () => {
    toDocuments();
    return true;
  });
  // The screen stays open below all later steps, where its ring must not go on turning.
  const isInFront = useIsFocused();
  return (
    <>
      {requested ? (
        <PanDetailsForm
          requested={requested}
          isBusy={isBusy}
          onSend={sendDetails}
          onChangePan={toDocuments}
        />
      ) : (
        <CardContainer>{!popup && isInFront && <Waiting />}</CardContainer>
      )}
      {popup && (
        <OkPopup
          msg1={codeLine(popup.code)}
          msg2={popup.message}
          onPress={requested ? closePopup : toDocuments}
        />
      )}
    </>
  );
}

/**
 * Declared at module level, so its type stays the same between renders and the ring is not mounted
 * anew.
 */
const Waiting = () => (
  <Column gap={24} align="center" justify="center" fill>
    <Heading align="center">{Cont.validation_Msg}</Heading>
    <LoadingRing size={64} color={Color.COLOR_01A3FF} />
  </Column>
);
