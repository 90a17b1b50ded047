import type {ParamListBase} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';
import {StatusBar} from 'react-native';
import {useBackKey} from '../hooks/useBackKey';
import {Boundary} from '../ui/Boundary';
import {Root} from '../ui/Root';
import {screenBoundary} from '../ui/screenBoundary';
import type {Skin} from '../ui/skin';
import type {RouteTable, StackRoute} from './routeTable';

export interface HeaderProps {
  title: string;
  goBack: () => void;
}

interface Props<List extends ParamListBase> {
  routes: RouteTable<List>;
  first: keyof List & string;
  /** The routes' usual parameters. Those given when a route is opened win over them. */
  initialParams?: {[Name in keyof List]?: Partial<List[Name]>};
  skin: Skin;
  Header: ComponentType<HeaderProps>;
  /** Closes the host's screen. */
  close: () => void;
}

type AnyRoute = StackRoute<object | undefined, object>;

interface Shown {
  route: {name: string};
  navigation: {canGoBack(): boolean; goBack(): void};
}

const Stack = createNativeStackNavigator();

/**
 * All that a root renders in a host's screen: skin, boundaries and routes. The header's arrow and the phone's back key
 * do the same. A screen that must not be left for a while stops both with `useStayWhile`.
 */
export function HostStack<List extends ParamListBase>(props: Props<List>) {
  const {first, initialParams, skin, Header, close} = props;
  const routes = props.routes as Record<string, AnyRoute>;
  const toHost = {go: close};
  const goBack = ({route, navigation}: Shown) =>
    routes[route.name].closesHost || !navigation.canGoBack() ? close() : navigation.goBack();
  const withBoundary = screenBoundary(toHost);

  return (
    <Root skin={skin}>
      <StatusBar barStyle="light-content" backgroundColor={skin.colors.bars} />
      <Boundary wayBack={toHost}>
        <Stack.Navigator
          initialRouteName={first}
          screenLayout={screen => (
            <>
              <BackKey onPress={() => goBack(screen)} />
              {withBoundary(screen)}
            </>
          )}
        >
          {Object.entries(routes).map(([name, {title, screen}]) => (
            <Stack.Screen
              key={name}
              name={name}
              initialParams={initialParams?.[name]}
              getComponent={screen}
              options={{
                headerShown: title !== undefined,
                header: ({options, ...shown}) => {
                  const routeTitle = typeof title === 'function' ? title(shown.route.params) : title;
                  return <Header title={options.title ?? routeTitle ?? ''} goBack={() => goBack(shown)} />;
                },
              }}
            />
          ))}
        </Stack.Navigator>
      </Boundary>
    </Root>
  );
}

/**
 * Rendered before its screen: listeners that are added later are asked first, so a screen can handle the key itself.
 */
function BackKey({onPress}: {onPress: () => void}) {
  useBackKey(true, () => {
    onPress();
    return true;
  });
  return null;
}
