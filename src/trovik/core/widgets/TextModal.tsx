import {StyleSheet} from 'react-native';
import {Dialog} from '../../../shared/ui/Dialog';
import {Txt} from '../../../shared/ui/Txt';
import {COLORS} from '../look/colors';
import {DualButtonWrapper} from './DualButtonWrapper';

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
  <Dialog style={styles.box} buttons={<DualButtonWrapper leftButton={left} rightButton={right} />}>
    <Txt align="center">{msg1}</Txt>
    {!!msg2 && (
      <Txt color={COLORS.green} align="center">
        {msg2}
      </Txt>
    )}
  </Dialog>
);

const styles = StyleSheet.create({box: {minHeight: 200}});
