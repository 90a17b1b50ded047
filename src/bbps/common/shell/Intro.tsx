import {Column} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';

/** The heading above a form, with a line of help. */
export const Intro = ({heading, line}: {heading: string; line: string}) => (
  <Column gap={4}>
    <Heading size={18} weight="bold">
      {heading}
    </Heading>
    <Txt size={12} tone="muted">
      {line}
    </Txt>
  </Column>
);
