import type {ReactNode} from 'react';
import {Screen} from '@/shared/ui/Screen';

/** A screen that is one white card. It doesn't scroll: for a form take `<Screen ground="card">`. */
export const CardContainer = ({children}: {children: ReactNode}) => (
  <Screen ground="card" fixed>
    {children}
  </Screen>
);
