import {Pressable, Text, View} from 'react-native';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {dialogStyles as styles} from './dialogStyles';

interface Answer {
  label: string;
  onPress: () => void;
}

interface Props {
  msg1: string;
  msg2?: string;
  left: Answer;
  right: Answer;
}

/** A question with two answers, over whichever screen is shown. */
export const TextModal = ({msg1, msg2, left, right}: Props) => (
  <ModalFrame>
    <View style={styles.box}>
      <View style={styles.texts}>
        <Text style={styles.line}>{msg1}</Text>
        {!!msg2 && <Text style={styles.greenLine}>{msg2}</Text>}
      </View>
      <View style={styles.buttons}>
        <Pressable accessibilityRole="button" onPress={left.onPress} style={styles.outlinedButton}>
          <Text style={styles.outlinedLabel}>{left.label}</Text>
        </Pressable>
        <Pressable accessibilityRole="button" onPress={right.onPress} style={styles.filledButton}>
          <Text style={styles.filledLabel}>{right.label}</Text>
        </Pressable>
      </View>
    </View>
  </ModalFrame>
);
