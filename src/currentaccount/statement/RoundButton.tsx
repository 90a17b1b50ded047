import type {LucideIcon} from 'lucide-react-native';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {IconButton} from '@/shared/ui/Touch';
import {SHADOW, TARGET} from '@/shared/ui/tokens';
import {Color} from '../look/theme';

interface Props {
  label: string;
  Icon: LucideIcon;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const RoundButton = ({Icon, style, ...button}: Props) => (
  <IconButton {...button} style={[styles.disc, style]}>
    <Icon size={22} color={Color.WHITE} />
  </IconButton>
);

const styles = StyleSheet.create({
  disc: {borderRadius: TARGET / 2, backgroundColor: Color.BLUE_BG, boxShadow: SHADOW},
});
