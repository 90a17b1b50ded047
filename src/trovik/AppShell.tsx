// The splash, then the flows; over all of them the overlays that any code can open through the state.
import {StatusBar, StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';
import {ErrorMessage} from './core/overlays/ErrorMessage';
import {GenerateVID} from './core/overlays/GenerateVID';
import {CustomBottomSheet, CustomConfigModal} from './core/overlays/GlobalSheet';
import {useAppState} from './core/store';
import {Loader} from './core/widgets/Loader';
import {Flows} from './Flows';
import {SplashScreen} from './SplashScreen';

export const AppShell = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <StatusBar translucent animated barStyle="light-content" backgroundColor="#404040" />
    <Strip edge="top" />
    {useAppState('appFlow') === 'SPLASH' ? <SplashScreen /> : <Flows />}
    <Strip edge="bottom" />
    <Overlays />
  </SafeAreaProvider>
);

function Overlays() {
  const showError = useAppState('showError');
  return (
    <>
      {useAppState('toggleLoader') && <Loader />}
      {showError !== false && showError.flag && <ErrorMessage info={showError} />}
      {useAppState('showVIDPopup') && <GenerateVID />}
      {useAppState('fetchCustomBottomSheet') && <CustomBottomSheet />}
      {useAppState('fetchMarketViewBottomSheet') && <CustomConfigModal />}
    </>
  );
}

/** Newer Android versions draw the app under the system's bars and ignore their own colours. */
const Strip = ({edge}: {edge: 'top' | 'bottom'}) => (
  <View style={[styles.strip, {height: useSafeAreaInsets()[edge]}]} />
);

const styles = StyleSheet.create({strip: {backgroundColor: '#404040'}});
