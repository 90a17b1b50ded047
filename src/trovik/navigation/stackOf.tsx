import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';
import {screenBoundary} from '@/shared/ui/screenBoundary';
import type {Route, ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {useAppState} from '@/trovik/core/state/store';
import {headers} from './headers';
import {toSignIn} from './toSignIn';

type GoBack = (screen: ScreenProps) => unknown;

/** Makes a stack navigator from rows of the route table. It opens with the first one. `goBack` is called for "back". */
export function stackOf(
  routes: Record<string, Route>,
  goBack: GoBack,
  options?: NativeStackNavigationOptions,
) {
  const Stack = createNativeStackNavigator();
  const screens = Object.entries(routes).map(([name, row]) => (
    <Stack.Screen
      key={name}
      name={name}
      getComponent={() => row.screen() as ComponentType}
      options={{
        headerShown: row.header !== 'none',
        header: ({options, ...screen}) => (
          // A title that the screen has set itself comes first.
          <Header
            kind={row.header}
            title={options.title ?? row.title}
            goBack={() => goBack(screen as ScreenProps)}
          />
        ),
      }}
    />
  ));
  const layout = screenBoundary(toSignIn, screen => goBack(screen as unknown as ScreenProps));
  return () => (
    <Stack.Navigator screenOptions={options} screenLayout={layout}>
      {screens}
    </Stack.Navigator>
  );
}

interface HeaderProps {
  kind: Route['header'];
  title: Route['title'];
  goBack: () => void;
}

function Header({kind, title = '', goBack}: HeaderProps) {
  const user = useAppState('userDetails');
  const Kind = headers[kind];
  return <Kind title={typeof title === 'string' ? title : title(user)} goBack={goBack} />;
}
