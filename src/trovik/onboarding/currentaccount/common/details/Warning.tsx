import {Banner} from '@/shared/ui/Banner';

/** Under a field: something to heed that doesn't keep the step from going on. */
export const Warning = ({text}: {text?: string | false}) =>
  !!text && (
    <Banner mood="warning" size={12}>
      {text}
    </Banner>
  );
