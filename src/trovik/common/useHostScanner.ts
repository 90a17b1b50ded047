import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {AppState} from 'react-native';
import {openAppSettings} from '@/device/links';
import {askPermission, type PermissionName} from '@/device/permissions';
import {onBarcodeScanResult, type ScanResult, trovikStartBarcodeScan} from '@/host/GeoLocation';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';

interface Scanner {
  permissions: PermissionName[];
  /** What the user is told if one of the permissions is refused. */
  refusal: string;
  onResult: (result: ScanResult) => void;
}

/** The host's scanner, which reads one code at a time. */
export function useHostScanner({permissions, refusal, onResult}: Scanner) {
  const life = useLifetime();
  const [isScanning, setScanning] = useState(false);

  const handleResult = useEffectEvent((result: ScanResult) => {
    setScanning(false);
    onResult(result);
  });
  // Another screen that scans may be open beneath. Only the one in front takes the code.
  const isInFront = useIsFocused();
  useEffect(() => (isInFront ? onBarcodeScanResult(result => handleResult(result)) : undefined), [isInFront]);

  // The scanner may close without a result.
  useEffect(() => {
    const returning = AppState.addEventListener('change', state => {
      if (state === 'active') setScanning(false);
    });
    return () => returning.remove();
  }, []);

  const scan = useSingleRun(async () => {
    const isPermitted = await askPermission(...permissions).then(
      answers => answers.every(Boolean),
      () => false,
    );
    if (life.aborted) return;
    setScanning(isPermitted);
    if (isPermitted) trovikStartBarcodeScan();
    else onErrorHandler({message2: refusal, callbackfn: openAppSettings});
  });

  return {isScanning, scan};
}
