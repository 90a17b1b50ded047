import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../look/colors';
import {dispatch, store, useAppState} from '../state/store';
import {MyButtonPaper} from './MyButtonPaper';
import {popupStyles} from './popupStyles';

interface Props {
  msg1: string;
  msg2?: string;
  callbackfn: () => void;
}

/** The confirmation that a screen draws itself and opens with `displaySuccessMessage`. */
export function SuccessMessage({msg1, msg2, callbackfn}: Props) {
  if (!useAppState('dispSuccMsg')) return null;
  const confirm = () => {
    // A second press finds it hidden.
    if (!store.getState().dispSuccMsg) return;
    // Hidden first, so that a screen opened by the callback stands free.
    dispatch.displaySuccessMessage(false);
    callbackfn();
  };
  return (
    <ModalFrame>
      <View style={popupStyles.tallBox}>
        <View style={popupStyles.outerCircle}>
          <Picture name="tick" size={40} />
        </View>
        <ScrollView contentContainerStyle={popupStyles.texts}>
          <Text style={styles.line}>{msg1}</Text>
          {!!msg2 && <Text style={[styles.line, styles.second]}>{msg2}</Text>}
        </ScrollView>
        <MyButtonPaper title="Ok" onPress={confirm} />
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  line: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: COLORS.black},
  second: {marginTop: 12, color: COLORS.green},
});
