import type {ReactNode} from 'react';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {SafeArea} from './SafeArea';
import {type Skin, SkinContext} from './skin';

/** Goes around all that a root renders: gives it its skin, and keeps it clear of the system's bars and the keyboard. */
export const Root = ({skin, children}: {skin: Skin; children: ReactNode}) => (
  <SkinContext value={skin}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={{backgroundColor: skin.colors.page}}>
      <SafeArea topColor={skin.colors.bars} bottomColor={skin.colors.bars}>
        {children}
      </SafeArea>
    </SafeAreaProvider>
  </SkinContext>
);
