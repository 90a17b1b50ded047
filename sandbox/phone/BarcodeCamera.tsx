/*
 * Stands in for the camera view with an area to press. A press asks the host for 'device.barcode',
 * with a sample number as the default, and hands the answer to onRead; the torch only lightens the
 * background.
 */
import {Pressable, StyleSheet, Text} from 'react-native';
import type {BarcodeCameraProps} from '@/device/BarcodeCamera';
import {respond} from '../host/answers';

/** A press on it reads a sample bar code. */
export const BarcodeCamera = ({onRead, torch}: BarcodeCameraProps) => (
  <Pressable
    style={[styles.picture, torch && styles.lit]}
    onPress={async () => onRead((await respond('device.barcode', [], '8900000000012')) as string)}
  >
    <Text style={styles.hint}>Read the sample bar code</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  picture: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#333333',
  },
  lit: {backgroundColor: '#777777'},
  hint: {color: '#ffffff'},
});
