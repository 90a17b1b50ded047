import {Span, Txt} from '@/shared/ui/Txt';

/** "Place- Mumbai" */
export const LabelledLine = ({label, value}: {label: string; value?: string | null}) => (
  <Txt tone="muted">
    {label}-{' '}
    <Span weight="semiBold" tone="text">
      {value}
    </Span>
  </Txt>
);
