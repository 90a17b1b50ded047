// The signed-in app: its screens, and the drawer that slides in over them. The navigation library's own drawer would
// need three more native libraries, and slow the app's start by a third.
import {type ReactNode, useEffect, useState} from 'react';
import {Animated, Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useBackKey} from '@/shared/hooks/useBackKey';
import {COLORS} from '@/trovik/core/look/colors';
import {DrawerContent} from '@/trovik/home/drawer/DrawerContent';
import {Prompts} from '@/trovik/home/prompts/Prompts';
import {AppStackNavigator} from './AppStackNavigator';
import {OpenDrawer} from './OpenDrawer';

export const DrawerNavigator = () => (
  <>
    <Drawer>
      <AppStackNavigator />
    </Drawer>
    <Prompts />
  </>
);

/** The screens are passed in, so that opening the drawer doesn't rerender them. */
function Drawer({children}: {children: ReactNode}) {
  const [open, setOpen] = useState(false);
  const [isHidden, setHidden] = useState(true);
  const [shown] = useState(() => new Animated.Value(0));
  const {width} = useWindowDimensions();
  const panel = Math.min(width * 0.8, 400);

  useEffect(() => {
    if (open) setHidden(false);
    const sliding = Animated.timing(shown, {toValue: open ? 1 : 0, duration: 200, useNativeDriver: true});
    sliding.start(({finished}) => finished && !open && setHidden(true));
    return () => sliding.stop();
  }, [open, shown]);

  useBackKey(open, () => {
    setOpen(false);
    return true;
  });

  const left = shown.interpolate({inputRange: [0, 1], outputRange: [-panel, 0]});
  return (
    <>
      {/* Not collapsable: otherwise Android takes all screens out of the window and puts them back, at each opening. */}
      <View aria-hidden={open} collapsable={false} style={styles.screens}>
        <OpenDrawer value={() => setOpen(true)}>{children}</OpenDrawer>
      </View>
      <View collapsable={false} style={[StyleSheet.absoluteFill, isHidden && styles.hidden]}>
        <Animated.View style={[styles.shade, {opacity: shown}]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close menu"
            onPress={() => setOpen(false)}
            style={styles.screens}
          />
        </Animated.View>
        <Animated.View style={[styles.panel, {width: panel, transform: [{translateX: left}]}]}>
          <DrawerContent open={open} close={() => setOpen(false)} />
        </Animated.View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screens: {flex: 1},
  hidden: {display: 'none'},
  shade: {...StyleSheet.absoluteFill, backgroundColor: COLORS.color_transparent_black},
  panel: {position: 'absolute', top: 0, bottom: 0, left: 0},
});
