// Loads every picture of the bank's hosts from the simulated bank. The preview imports this file for that effect alone.
import {Image, type ImageProps, type ImageURISource} from 'react-native';
import {toSandbox} from './toSandbox';

const image = Image as unknown as {render(props: ImageProps, ref: unknown): unknown};
const draw = image.render;

image.render = (props, ref) => {
  const source = props.source as ImageURISource | undefined;
  return draw(source?.uri ? {...props, source: {...source, uri: toSandbox(source.uri)}} : props, ref);
};
