import {Span, Txt} from '@/shared/ui/Txt';

/** Small print under a field. `title` runs on into the text, so it brings its own blank. */
export const Note = ({title, text}: {title: string; text: string}) => (
  <Txt size={12} tone="muted">
    <Span weight="semiBold" tone="text">
      {title}
    </Span>
    {text}
  </Txt>
);
