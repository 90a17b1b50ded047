import type {ComponentProps} from 'react';
import {Screen} from '@/shared/ui/Screen';

type Props = Pick<ComponentProps<typeof Screen>, 'fixed' | 'footer' | 'children'>;

/** A screen that is one white card. It scrolls, unless it is `fixed` around a list that does. */
export const CardContainer = (props: Props) => <Screen ground="card" {...props} />;
