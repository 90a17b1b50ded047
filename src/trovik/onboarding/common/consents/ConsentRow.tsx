import {Choice, type LinkedWords} from '../../../../shared/ui/Choice';
import {Column, Row} from '../../../../shared/ui/layout';
import {Star, Txt} from '../../../../shared/ui/Txt';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {Color} from '../widgets/theme';

interface Props {
  label: string;
  /** Of a tick box's label. */
  links?: LinkedWords[];
  hasStar?: boolean;
  /** It is answered with Yes or No, not ticked. */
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
        color={Color.COLOR_01A3FF}
        onPress={() => onAnswer(answer !== true)}
      />
    );
  }
  return (
    <Column gap={0} accessibilityRole="radiogroup" accessibilityLabel={label}>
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
            checked={answer === value}
            color={Color.COLOR_01A3FF}
            onPress={() => onAnswer(value)}
          />
        ))}
      </Row>
    </Column>
  );
}
