import {ScrollView, Text, View} from 'react-native';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {MyButtonPaper} from './MyButtonPaper';
import {popupStyles} from './popupStyles';

interface Props {
  text: string;
  onOk: () => void;
  /** What the hardware back key does, if anything. */
  onBack?: () => void;
}

/** A message of a screen's own. For failures there is `onErrorHandler`. */
export const Notice = ({text, onOk, onBack}: Props) => (
  <ModalFrame onBack={onBack}>
    <View style={popupStyles.box}>
      <ScrollView contentContainerStyle={popupStyles.texts}>
        <Text style={popupStyles.body}>{text}</Text>
      </ScrollView>
      <MyButtonPaper title="OK" onPress={onOk} />
    </View>
  </ModalFrame>
);
