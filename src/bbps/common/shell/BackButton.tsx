import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import {IconButton} from '../../../shared/ui/Touch';
import {Colors} from './tokens';

export const BackButton = ({onPress}: {onPress: () => void}) => (
  <IconButton label="Back" onPress={onPress}>
    <ArrowLeft color={Colors.COLOR_424242} />
  </IconButton>
);
