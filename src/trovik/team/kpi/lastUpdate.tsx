// The time of the last update, in two layouts. Without a time, both render nothing.
import {Span, Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';

export const LastUpdated = ({time}: {time?: string}) =>
  !!time && (
    <Txt size={12} tone="muted">
      Last Updated <Span color={COLORS.black}>{time}</Span>
    </Txt>
  );

/** For the calendar and for outlets. Their times have two words after the comma, as in "12 Dec 2026,06:00 AM". */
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
