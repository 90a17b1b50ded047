import {Column} from '@/shared/ui/layout';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {ConsentRow} from './ConsentRow';
import type {Consents} from './useConsents';

/** The declarations of one group. */
export function ConsentList({consents, group}: {consents: Consents; group: string}) {
  const rows = consents.rowsOf[group];
  if (!rows?.length) return <NothingToShow />;
  return (
    <Column gap={4}>
      {rows.map((row, index) => (
        <ConsentRow
          // biome-ignore lint/suspicious/noArrayIndexKey: the server identifies a row by its place too
          key={index}
          label={row.consentDescription}
          isQuestion={row.consentType === OnboardingConst.RADIO_BTN}
          answer={row.consentValue}
          onAnswer={answer => consents.answer(group, answer, index)}
        />
      ))}
    </Column>
  );
}
