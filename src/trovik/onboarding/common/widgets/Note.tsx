import {Span, Txt} from '@/shared/ui/Txt';

/** Small print under a field. The text follows directly after `title`, so a title must end with a space. */
export const Note = ({title, text}: {title: string; text: string}) => (
  <Txt size={12} tone="muted">
    <Span weight="semiBold" tone="text">
      {title}
    </Span>
    {text}
  </Txt>
);
