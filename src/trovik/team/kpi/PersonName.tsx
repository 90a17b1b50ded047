/*
 * Shows a name in bold, followed by the person's type, if known, smaller and in brackets: "Meera
 * Nair (ZM)".
 */
import {Span, Txt} from '@/shared/ui/Txt';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';

export const PersonName = ({person: {userName, userType}}: {person: KpiTeamMember}) => (
  <Txt size={16} weight="bold">
    {userName}
    {!!userType && (
      <Span size={14} weight="regular" tone="muted">
        {` (${userType})`}
      </Span>
    )}
  </Txt>
);
