import {useIsFocused} from '@react-navigation/native';
import {track} from '@/shared/track';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {SuccessMessage} from '@/trovik/core/widgets/SuccessMessage';
import {MessageConst} from '@/trovik/texts/MessageConst';

interface Props {
  navigation: ScreenProps['navigation'];
  /** Logged when the user closes the message. */
  event?: string;
}

/** Tells that the visit is over. All its screens have this message, but only the one in front shows it. */
export function CheckedOutMessage({navigation, event}: Props) {
  const isInFront = useIsFocused();
  if (!isInFront) return null;
  return (
    <SuccessMessage
      msg1={MessageConst.CHECK_OUT_SUCCESS}
      callbackfn={() => {
        if (event) track(event);
        navigation.popToTop();
      }}
    />
  );
}
