import {View} from 'react-native';
import {SvgAst} from 'react-native-svg';
import {Row} from '@/shared/ui/layout';
import {useRemotePicture} from '../phone/useRemotePicture';

/** A picture from an address. Its place stays empty while it loads, and if that fails. */
export function RemotePicture({address, size}: {address?: string | null; size: number}) {
  const picture = useRemotePicture(address);
  const measures = {width: size, height: size};
  return (
    <View style={measures}>
      {typeof picture === 'object' && <SvgAst ast={picture} override={measures} />}
    </View>
  );
}

/** Status marks or stars, side by side. */
export const RemotePictures = ({addresses, size}: {addresses?: string[] | null; size: number}) =>
  !!addresses?.length && (
    <Row gap={2}>
      {addresses.map((address, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same star may come several times
        <RemotePicture key={position} address={address} size={size} />
      ))}
    </Row>
  );
