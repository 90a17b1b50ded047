// When the figures were made. Each draws nothing without a time.
import {Span, Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';

export const LastUpdated = ({time}: {time?: string}) =>
  !!time && (
    <Txt size={12} tone="muted">
      Last Updated <Span color={COLORS.black}>{time}</Span>
    </Txt>
  );

/** For the times of calendar and outlets, such as "12 Dec 2026,06:00 AM": two words follow the day. */
export function KpiLastUpdateTime({time}: {time?: string}) {
  if (!time) return null;
  const [day, rest] = time.split(',');
  const [first, second = ''] = rest?.split(' ') ?? [];
  return (
    <Txt size={12} color={COLORS.black}>
      Last updated {rest === undefined ? day : `${day}, ${first && `${first} `}`}
      <Span tone="muted">{second}</Span>
    </Txt>
  );
}
