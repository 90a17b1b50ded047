import type {LucideIcon} from 'lucide-react-native';
import {View} from 'react-native';
import {Color} from '../look/theme';

/** The pictures of self-service: an amber line drawing on a navy tile. */
export const Emblem = ({Icon, size = 40}: {Icon: LucideIcon; size?: number}) => (
  <View style={{padding: size * 0.2, borderRadius: size * 0.28, backgroundColor: Color.COLOR_131B42}}>
    <Icon size={size * 0.6} color={Color.COLOR_FFAB2F} />
  </View>
);
