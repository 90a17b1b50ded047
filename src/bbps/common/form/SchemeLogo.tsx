import {Image, StyleSheet} from 'react-native';
import {scaleSize} from '@/shared/ui/scaling';

/** The mark of the national bill-payment scheme, under a form. */
export const SchemeLogo = ({address, size}: {address: string; size: number}) => (
  <Image
    source={{uri: address}}
    accessibilityLabel="BBPS"
    resizeMode="contain"
    style={[styles.logo, {width: scaleSize(size), height: scaleSize(size)}]}
  />
);

const styles = StyleSheet.create({logo: {alignSelf: 'center'}});
