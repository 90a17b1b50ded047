import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import {IconButton} from '@/shared/ui/Touch';
import {Colors} from './tokens';

export const BackButton = ({onPress, color = Colors.COLOR_424242}: {onPress: () => void; color?: string}) => (
  <IconButton label="Back" onPress={onPress}>
    <ArrowLeft color={color} />
  </IconButton>
);
