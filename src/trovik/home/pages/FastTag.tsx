// The bank's FASTag pages. When a page asks for it, the camera reads the bar code of a tag, and the page gets the code.

import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BarcodeCamera, type BarcodeCameraProps} from '@/device/BarcodeCamera';
import {WebPage, type WebPageHandle} from '@/device/WebPage';
import {settings} from '@/settings';
import {useBackKey} from '@/shared/hooks/useBackKey';
import {IconButton} from '@/shared/ui/Touch';
import {TARGET} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {idProdEnvironment} from '@/trovik/core/environment';
import {COLORS} from '@/trovik/core/look/colors';
import {mayUseCamera} from '@/trovik/core/phone/cameraPermission';
import {useSessionPage} from './useSessionPage';

const {pages, codes} = settings;

// The pages recognise the app by exactly this text.
const USER_AGENT =
  'Mozilla/5.0 (Linux; An33qdroid 10; Android SDK built for x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/74.0.3729.185 Mobile Safari/537.36';

export function FastTag() {
  const page = useRef<WebPageHandle>(null);
  const {headers, setToken} = useSessionPage();
  const [scanning, setScanning] = useState(false);
  const token = setToken('Token');

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again whenever the scanner opens or closes
  useEffect(() => page.current?.run(token), [scanning, token]);
  useBackKey(scanning, () => {
    setScanning(false);
    return true;
  });

  const onMessage = async (text: string) => {
    if (text === 'startScanning' && (await mayUseCamera())) setScanning(true);
  };

  const onRead = (code: string) => {
    setScanning(false);
    page.current?.post(code);
  };

  return (
    <View style={styles.screen}>
      <WebPage
        ref={page}
        uri={idProdEnvironment ? pages.fastag : pages.fastagUat}
        headers={headers}
        userAgent={USER_AGENT}
        script={`
          const whiten = () => { document.body.style.backgroundColor = 'white'; };
          if (document.body) whiten(); else document.addEventListener('DOMContentLoaded', whiten);
          ${setToken('promoterId', 'Token')}
          window.getPromoterId = () => ${JSON.stringify(codes.fastagPromoterId)};
          setTimeout(() => { ${setToken('xyz')} }, 1000);`}
        scriptAfterLoad={`${token} window.isScannerAllowed = true;`}
        onMessage={onMessage}
      />
      {scanning && <Scanner onRead={onRead} />}
    </View>
  );
}

function Scanner({onRead}: Pick<BarcodeCameraProps, 'onRead'>) {
  // The camera always starts without its torch.
  const [torch, setTorch] = useState(false);
  return (
    <View style={StyleSheet.absoluteFill}>
      <BarcodeCamera torch={torch} onRead={onRead} />
      <IconButton
        accessibilityRole="switch"
        label="Torch"
        aria-checked={torch}
        onPress={() => setTorch(!torch)}
        style={styles.torch}
      >
        <Picture name={torch ? 'flash_on' : 'flash_off'} size={28} />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: COLORS.white},
  torch: {
    position: 'absolute',
    top: 20,
    right: 20,
    borderRadius: TARGET / 2,
    backgroundColor: COLORS.color_transparent_black,
  },
});
