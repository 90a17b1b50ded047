/*
 * Lays out a question and its two answers in the shared dialog; closing it is left to the owner,
 * as pressing an answer does no more here than call its `onPress`.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Dialog} from '@/shared/ui/Dialog';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '../look/colors';
import {DualButtonWrapper} from './DualButtonWrapper';

interface Answer {
  label: string;
  onPress: () => void;
}

interface Props {
  /** Above the question, such as a picture. */
  head?: ReactNode;
  msg1: string;
  /**
   * A second line, in green. Missing or empty text draws nothing.
   */
  msg2?: string;
  left: Answer;
  right: Answer;
}

/** A question with two answers, above the current screen. */
export const TextModal = ({head, msg1, msg2, left, right}: Props) => (
  <Dialog
    head={head}
    style={styles.box}
    buttons={<DualButtonWrapper leftButton={left} rightButton={right} />}
  >
    <Txt align="center">{msg1}</Txt>
    {!!msg2 && (
      <Txt color={COLORS.green} align="center">
        {msg2}
      </Txt>
    )}
  </Dialog>
);

const styles = StyleSheet.create({box: {minHeight: 200}});
