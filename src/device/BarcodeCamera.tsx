import {StyleSheet} from 'react-native';
import {Camera} from 'react-native-camera-kit';

export interface BarcodeCameraProps {
  onRead(text: string): void;
  torch: boolean;
}

/** The back camera, as large as its parent. It reads the bar codes that goods and stickers have. */
export const BarcodeCamera = ({onRead, torch}: BarcodeCameraProps) => (
  <Camera
    // The library writes defaults to its props. In a development build they are frozen, unless there is a `ref`.
    ref={null}
    style={StyleSheet.absoluteFill}
    scanBarcode
    allowedBarcodeTypes={['ean-13', 'code-128']}
    torchMode={torch ? 'on' : 'off'}
    onReadCode={({nativeEvent}) => onRead(nativeEvent.codeStringValue)}
  />
);
