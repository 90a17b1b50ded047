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
          <Header row={row} ownTitle={options.title} goBack={() => goBack(screen as ScreenProps)} />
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
  row: Route;
  /** The title that the screen has set itself, if it has. */
  ownTitle?: string;
  goBack: () => void;
}

function Header({row, ownTitle, goBack}: HeaderProps) {
  const user = useAppState('userDetails');
  if (row.header === 'none') return null;
  const Kind = headers[row.header];
  const {title = ''} = row;
  return <Kind title={ownTitle ?? (typeof title === 'string' ? title : title(user))} goBack={goBack} />;
}
