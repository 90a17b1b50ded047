import type {ReactNode} from 'react';
import {Choice} from '../../../../shared/ui/Choice';
import {Column, Row} from '../../../../shared/ui/layout';
import {Txt} from '../../../../shared/ui/Txt';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {Color} from '../widgets/theme';

interface Props {
  label: string;
  /** The label as it is drawn, where parts of it look different. */
  text?: ReactNode;
  /** It is answered with Yes or No, not ticked. */
  isQuestion: boolean;
  answer: boolean | null | undefined;
  onAnswer: (answer: boolean) => void;
}

const answers = [
  [OnboardingConst.YES, true],
  [OnboardingConst.NO, false],
] as const;

export function ConsentRow({label, text, isQuestion, answer, onAnswer}: Props) {
  if (!isQuestion) {
    return (
      <Choice
        label={label}
        text={text}
        checked={answer === true}
        color={Color.COLOR_01A3FF}
        onPress={() => onAnswer(answer !== true)}
      />
    );
  }
  return (
    <Column gap={0} accessibilityRole="radiogroup" accessibilityLabel={label}>
      <Txt>{text ?? label}</Txt>
      <Row gap={24}>
        {answers.map(([word, value]) => (
          <Choice
            key={word}
            kind="radio"
            label={word}
            checked={answer === value}
            color={Color.COLOR_01A3FF}
            onPress={() => onAnswer(value)}
          />
        ))}
      </Row>
    </Column>
  );
}
