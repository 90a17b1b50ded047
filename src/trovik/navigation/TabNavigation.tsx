import {type BottomTabNavigationOptions, createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type NavigationAction,
  type NavigationState,
  type Router,
  useNavigationState,
} from '@react-navigation/native';
import {type ReactNode, useState} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {Txt, type TxtProps} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {FONT_FAMILY} from '@/trovik/core/look/fonts';
import {handleBackBtnClick} from '@/trovik/core/navigation/onBackBtnHandler';
import type {Route} from '@/trovik/core/navigation/routeTypes';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {appRoutes, tabRoutes} from './routes';
import {stackOf} from './stackOf';

type TabName = keyof typeof tabRoutes;

const Tabs = createBottomTabNavigator();

const stacks = Object.entries(tabRoutes).map(([name, routes]: [string, Record<string, Route>]) => ({
  name: name as TabName,
  Stack: stackOf(routes, handleBackBtnClick, {animation: 'none'}),
  first: Object.keys(routes)[0],
  hidesTabs: (shown: string, open: {name: string}[]) =>
    !!routes[shown].hidesTabs || open.some(({name}) => routes[name].hidesTabs === 'whileOpen'),
}));

const icons: Record<TabName, {chosen: PictureName; plain: PictureName}> = {
  Home: {chosen: 'HomeTab_activeIcon', plain: 'HomeTab'},
  Outlets: {chosen: 'MyOutletsTab_activeIcon', plain: 'TabMyOutlets'},
  MerchantOutlets: {chosen: 'marketViewActive', plain: 'marketViewNonActive'},
  Activities: {chosen: 'activityActive', plain: 'activityNonActive'},
};

/** Fits icon and label at the largest text size. */
const LEAST_HEIGHT = 58;

const UNDER_BAR = 10;

export function TabNavigation() {
  const forMetro = useAppState('userDetails')?.category === CommonConst.TVK;
  const {height} = useWindowDimensions();
  const bar = [styles.bar, {height: Math.min(Math.max(height * 0.09, LEAST_HEIGHT), 64)}];

  const labels: Record<TabName, string> = {
    Home: 'Home',
    Outlets: forMetro ? CommonConst.METRO_STATIONS_LABEL : CommonConst.MY_OUTLETS_LABEL,
    MerchantOutlets: CommonConst.LABEL_SCREEN_TITLE_MAP_OUTLETS,
    Activities: 'My Activities',
  };

  return (
    <Tabs.Navigator
      UNSTABLE_router={openInsideTab}
      // When a keyboard opens, the bar moves down by its height and this inset. Otherwise a strip of it would stay
      // visible. At the sides the root has already left the room.
      safeAreaInsets={{bottom: UNDER_BAR, left: 0, right: 0}}
      screenOptions={look}
      screenLayout={({route, children}) => <Tab name={route.name}>{children}</Tab>}
    >
      {stacks.map(({name, Stack, first, hidesTabs}) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={Stack}
          options={({route, navigation}) => ({
            title: labels[name],
            tabBarIcon: ({focused}) => <Picture name={icons[name][focused ? 'chosen' : 'plain']} size={20} />,
            tabBarStyle: hidesTabs(
              getFocusedRouteNameFromRoute(route) ?? first,
              routesOpenIn(navigation.getState(), route.key),
            )
              ? styles.hidden
              : bar,
          })}
        />
      ))}
    </Tabs.Navigator>
  );
}

/**
 * A tab's label. The navigator's own label would be cut off: this one uses the whole width, and grows only a little.
 */
function Label(props: TxtProps) {
  const width = useWindowDimensions().width * 0.23;
  return (
    <Txt
      {...props}
      size={12}
      align="center"
      numberOfLines={1}
      maxFontSizeMultiplier={1.1}
      adjustsFontSizeToFit
      style={[styles.label, {width, maxWidth: width}]}
    />
  );
}

const routesOpenIn = ({routes}: NavigationState, tab: string) =>
  routes.find(({key}) => key === tab)?.state?.routes ?? [];

/**
 * Keeps the screens of the home while another tab is chosen, and those of the market view once it has been set up. The
 * other tabs start again each time. A screen that covers the tabs doesn't change which one is chosen.
 */
function Tab({name, children}: {name: string; children: ReactNode}) {
  const chosen = useNavigationState(({routes, index}) => routes[index].name === name);
  const marketViewIsNew = useAppState('showMarketViewConfigPopup');
  const keepsScreens = name === 'Home' || (name === 'MerchantOutlets' && !marketViewIsNew);
  const [wasOpen, setOpen] = useState(chosen);
  const isOpen = chosen || (wasOpen && keepsScreens);
  if (isOpen !== wasOpen) setOpen(isOpen);
  return isOpen ? children : null;
}

/** The tab of each route, or the first of several. */
const tabOf = new Map<string, TabName>();
for (const [tab, routes] of Object.entries(tabRoutes)) {
  for (const route of Object.keys(routes)) {
    if (!tabOf.has(route) && !(route in appRoutes)) tabOf.set(route, tab as TabName);
  }
}

/** Opens a route by its name alone, even in a tab that hasn't been opened yet. */
const openInsideTab = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const {name, params, pop} = (action.payload ?? {}) as {name?: string; params?: object; pop?: boolean};
    const tab = action.type === 'NAVIGATE' && name && tabOf.get(name);
    if (!tab) return router.getStateForAction(state, action, options);
    const payload = {name: tab, params: {screen: name, params, pop, initial: false}};
    return router.getStateForAction(state, {...action, payload}, options);
  },
});

const styles = StyleSheet.create({
  bar: {
    marginHorizontal: '4%',
    marginBottom: UNDER_BAR,
    borderTopWidth: 0,
    borderRadius: 10,
    paddingBottom: 0,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
    boxShadow: '1px 5px 10px #24242440',
  },
  hidden: {display: 'none'},
  label: {fontFamily: FONT_FAMILY.TitilliumWebRegular, letterSpacing: -0.2},
});

const look: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarHideOnKeyboard: true,
  tabBarLabelPosition: 'below-icon',
  tabBarLabel: ({color, children}) => <Label color={color}>{children}</Label>,
  tabBarActiveTintColor: COLORS.white,
  tabBarInactiveTintColor: COLORS.black,
  tabBarActiveBackgroundColor: COLORS.activeTabColor,
};
