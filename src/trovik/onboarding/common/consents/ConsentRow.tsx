import {StyleSheet} from 'react-native';
import {Choice, type LinkedWords} from '@/shared/ui/Choice';
import {Column, Row} from '@/shared/ui/layout';
import {Star, Txt} from '@/shared/ui/Txt';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

interface Props {
  label: string;
  /** The words of a tick box's label that can be pressed. */
  links?: LinkedWords[];
  hasStar?: boolean;
  /** The row is answered with Yes or No instead of being ticked. */
  isQuestion: boolean;
  answer: boolean | null | undefined;
  onAnswer: (answer: boolean) => void;
}

const answers = [
  [OnboardingConst.YES, true],
  [OnboardingConst.NO, false],
] as const;

export function ConsentRow({label, links, hasStar, isQuestion, answer, onAnswer}: Props) {
  if (!isQuestion) {
    return (
      <Choice
        label={label}
        links={links}
        required={hasStar && 'star first'}
        checked={answer === true}
        onPress={() => onAnswer(answer !== true)}
      />
    );
  }
  return (
    <Column gap={0} accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.question}>
      <Txt>
        {hasStar && <Star />}
        {label}
      </Txt>
      <Row gap={24}>
        {answers.map(([word, value]) => (
          <Choice
            key={word}
            kind="radio"
            label={word}
            hint={hasStar ? `Required. ${label}` : label}
            checked={answer === value}
            onPress={() => onAnswer(value)}
          />
        ))}
      </Row>
    </Column>
  );
}

// The space above a question keeps it apart from the answers to the question before.
const styles = StyleSheet.create({question: {paddingTop: 8}});
