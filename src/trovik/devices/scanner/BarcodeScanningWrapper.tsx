// The screen beneath the host's scanner. It stays when the scanner has closed.
import {StyleSheet} from 'react-native';
import {Column} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {useDeviceScanner} from './useDeviceScanner';

const instructions: Record<string, string | undefined> = {
  [CommonConst.ACCEPTED]: CommonConst.SCAN_SCREEN_ACCEPT_ORDER_MSG,
  [CommonConst.REJECTED]: CommonConst.SCAN_SCREEN_REJECT_ORDER_MSG,
};

export function BarcodeScanningWrapper({route: {params}, navigation}: ScreenProps<'barcodescanningwrapper'>) {
  const {isLit, scanAgain, toggleLight} = useDeviceScanner(params, () => navigation.goBack());
  return (
    <Column fill gap={24} align="center" justify="center" style={styles.page}>
      <IconButton label="Scan" onPress={scanAgain}>
        <Picture name="scanFrame" size={220} />
      </IconButton>
      <Txt size={16} tone="inverse" align="center">
        {instructions[params.action ?? ''] ?? CommonConst.SCAN_SCREEN_INFO_MSG}
      </Txt>
      <IconButton
        label="Flashlight"
        accessibilityRole="switch"
        aria-checked={isLit}
        onPress={toggleLight}
        style={styles.light}
      >
        <Picture name={isLit ? 'flash_on' : 'flash_off'} />
      </IconButton>
    </Column>
  );
}

const styles = StyleSheet.create({
  page: {padding: 24, backgroundColor: COLORS.gray14},
  light: {width: 56, height: 56, borderRadius: 28, backgroundColor: COLORS.color_444},
});
