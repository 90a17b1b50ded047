import {Choice} from '../../../../shared/ui/Choice';
import {Column, Row} from '../../../../shared/ui/layout';
import {Txt} from '../../../../shared/ui/Txt';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {Color} from '../widgets/theme';
import type {ConsentItem} from './consents';
import type {Consents} from './useConsents';

/** The rows of one group; none while it has not arrived. */
export const ConsentList = ({consents, group}: {consents: Consents; group: string}) => (
  <Column gap={4}>
    {consents.rowsOf[group]?.map((row, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the server knows a row by its place, too
      <ConsentRow key={index} data={row} onAnswer={answer => consents.answer(group, answer, index)} />
    ))}
  </Column>
);

const answers = [
  [OnboardingConst.YES, true],
  [OnboardingConst.NO, false],
] as const;

function ConsentRow({data, onAnswer}: {data: ConsentItem; onAnswer: (answer: boolean) => void}) {
  const {consentType, consentDescription, consentValue} = data;
  if (consentType !== OnboardingConst.RADIO_BTN) {
    return (
      <Choice
        label={consentDescription}
        checked={consentValue === true}
        color={Color.COLOR_01A3FF}
        onPress={() => onAnswer(consentValue !== true)}
      />
    );
  }
  return (
    <Column gap={0} accessibilityRole="radiogroup" accessibilityLabel={consentDescription}>
      <Txt>{consentDescription}</Txt>
      <Row gap={24}>
        {answers.map(([label, answer]) => (
          <Choice
            key={label}
            kind="radio"
            label={label}
            checked={consentValue === answer}
            color={Color.COLOR_01A3FF}
            onPress={() => onAnswer(answer)}
          />
        ))}
      </Row>
    </Column>
  );
}
