import {Column} from '../../../../shared/ui/layout';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {ConsentRow} from './ConsentRow';
import type {Consents} from './useConsents';

/** The rows of one group; none while it has not arrived. */
export const ConsentList = ({consents, group}: {consents: Consents; group: string}) => (
  <Column gap={4}>
    {consents.rowsOf[group]?.map((row, index) => (
      <ConsentRow
        // biome-ignore lint/suspicious/noArrayIndexKey: the server knows a row by its place, too
        key={index}
        label={row.consentDescription}
        isQuestion={row.consentType === OnboardingConst.RADIO_BTN}
        answer={row.consentValue}
        onAnswer={answer => consents.answer(group, answer, index)}
      />
    ))}
  </Column>
);
