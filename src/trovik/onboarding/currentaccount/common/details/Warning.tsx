import {Banner} from '@/shared/ui/Banner';

/** A warning below a field. The step can go on in spite of it. */
export const Warning = ({text}: {text?: string | false}) =>
  !!text && (
    <Banner mood="warning" size={12}>
      {text}
    </Banner>
  );
