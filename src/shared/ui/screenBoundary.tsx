import type {ReactNode} from 'react';
import {Boundary, type WayBack} from './Boundary';

interface Layout {
  route: {params?: object};
  navigation: {canGoBack(): boolean; goBack(): void};
  children: ReactNode;
}

/**
 * A navigator's `screenLayout`: puts a boundary around each screen. `wayOut` is for a screen with no other behind it,
 * `goBack` for a navigator with back rules of its own.
 */
export const screenBoundary =
  <Screen extends Layout>(
    wayOut: WayBack,
    goBack = (screen: Screen): unknown => screen.navigation.goBack(),
  ) =>
  (screen: Screen) => (
    <Boundary
      source={screen.route.params}
      wayBack={() => (screen.navigation.canGoBack() ? {go: () => goBack(screen)} : wayOut)}
    >
      {screen.children}
    </Boundary>
  );
