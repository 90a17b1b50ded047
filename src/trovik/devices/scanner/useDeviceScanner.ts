import {useEffect, useEffectEvent, useState} from 'react';
import {useHostScanner} from '@/trovik/common/useHostScanner';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {handleBarCodeScanned} from './handleBarCodeScanned';
import type {ScanPurpose} from './scanPurpose';

export function useDeviceScanner(purpose: ScanPurpose, close: () => void) {
  /** Changes only the picture: the host's scanner has a light of its own. */
  const [isLit, setLit] = useState(false);
  const {isScanning, scan} = useHostScanner({
    permissions: ['camera', 'microphone'],
    refusal: CommonConst.BARCODE_SCANNER_PERMISSIONS_DENIED_ERROR_MSG,
    onResult: ({status, data, backPressed}) => {
      if (status) handleBarCodeScanned(purpose, data ?? '');
      else if (backPressed) close();
    },
  });

  const start = useEffectEvent(scan);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a scanner that is opened again, with new parameters, starts again
  useEffect(() => void start(), [purpose]);

  return {
    isLit,
    scanAgain: () => {
      if (!isScanning) void scan();
    },
    toggleLight: () =>
      isScanning ? setLit(!isLit) : onErrorHandler({message2: CommonConst.FLASH_LIGHT_ERROR_MSG}),
  };
}
