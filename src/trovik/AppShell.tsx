// The splash, then the flows; over all of them the overlays that any code can open through the state.
import {StatusBar, StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';
import {ErrorMessage} from './core/overlays/ErrorMessage';
import {GenerateVID} from './core/overlays/GenerateVID';
import {CustomBottomSheet, CustomConfigModal} from './core/overlays/GlobalSheet';
import {Loader} from './core/overlays/Loader';
import {useAppState} from './core/state/store';
import {Flows} from './Flows';
import {SplashScreen} from './SplashScreen';

export function AppShell() {
  const appFlow = useAppState('appFlow');
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <StatusBar translucent animated barStyle="light-content" backgroundColor="#404040" />
      <Strip edge="top" />
      {appFlow === 'SPLASH' ? <SplashScreen /> : <Flows />}
      <Strip edge="bottom" />
      <Overlays />
    </SafeAreaProvider>
  );
}

function Overlays() {
  const isLoading = useAppState('toggleLoader');
  const error = useAppState('showError');
  const hasVidHelp = useAppState('showVIDPopup');
  const hasSheet = useAppState('fetchCustomBottomSheet');
  const hasMarketViewSheet = useAppState('fetchMarketViewBottomSheet');
  return (
    <>
      {isLoading && <Loader />}
      {error !== false && error.flag && <ErrorMessage info={error} />}
      {hasVidHelp && <GenerateVID />}
      {hasSheet && <CustomBottomSheet />}
      {hasMarketViewSheet && <CustomConfigModal />}
    </>
  );
}

/** Newer Android versions draw the app under the system's bars and ignore their own colours. */
function Strip({edge}: {edge: 'top' | 'bottom'}) {
  const insets = useSafeAreaInsets();
  return <View style={[styles.strip, {height: insets[edge]}]} />;
}

const styles = StyleSheet.create({strip: {backgroundColor: '#404040'}});
