// The splash screen, then the flows. Above them are the loader, popups and sheets that any code can open.
import {useEffect} from 'react';
import {StatusBar} from 'react-native';
import {useCollection} from '@/shared/track';
import {Boundary} from '@/shared/ui/Boundary';
import {Root} from '@/shared/ui/Root';
import {closeFrame} from '@/trovik/core/frameLife';
import {fieldForceSkin} from '@/trovik/core/look/fieldForceSkin';
import {closeSheet} from '@/trovik/core/overlays/bottomSheet';
import {ErrorMessage} from '@/trovik/core/overlays/ErrorMessage';
import {GenerateVID} from '@/trovik/core/overlays/GenerateVID';
import {CustomBottomSheet, CustomConfigModal} from '@/trovik/core/overlays/GlobalSheet';
import {Loader} from '@/trovik/core/overlays/Loader';
import {shownPopup} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {Flows} from './Flows';
import {SplashScreen} from './SplashScreen';

export function AppShell() {
  useCollection();
  useEffect(() => closeWithApp, []);
  const appFlow = useAppState('appFlow');
  return (
    <Root skin={fieldForceSkin}>
      <StatusBar translucent animated barStyle="light-content" backgroundColor={fieldForceSkin.colors.bars} />
      {appFlow === 'SPLASH' ? <SplashScreen /> : <Flows />}
      <Boundary around="overlay" wayBack={{go: closeOverlays}}>
        <Overlays />
      </Boundary>
    </Root>
  );
}

function Overlays() {
  const isLoading = useAppState('toggleLoader');
  const popup = shownPopup(useAppState('showError'));
  const hasVidHelp = useAppState('showVIDPopup');
  const hasSheet = useAppState('fetchCustomBottomSheet');
  const hasMarketViewSheet = useAppState('fetchMarketViewBottomSheet');
  return (
    <>
      {/* Never both: the loader would take away the popup's button. */}
      {popup ? <ErrorMessage info={popup} /> : isLoading && <Loader />}
      {hasVidHelp && <GenerateVID />}
      {hasSheet && <CustomBottomSheet />}
      {hasMarketViewSheet && <CustomConfigModal />}
    </>
  );
}

/** The host may start the app again in the same run. Only the popup of an expired session must still be there then. */
function closeWithApp() {
  closeFrame();
  dispatch.toggleLoader(false);
  if (!shownPopup()?.isFinal) dispatch.showError(false);
  dispatch.displaySuccessMessage(false);
  closeSheets();
}

function closeOverlays() {
  dispatch.showError(false);
  closeSheets();
}

function closeSheets() {
  dispatch.showVIDPopup(false);
  closeSheet();
  dispatch.showMarketViewBottomSheet(false);
}
