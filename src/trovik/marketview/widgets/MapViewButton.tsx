import {Button} from '../../../shared/ui/Button';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {CommonConst} from '../../texts/CommonConst';

export const MapViewButton = ({onPress}: {onPress: () => void}) => (
  <Button
    small
    title={CommonConst.MAP_VIEW}
    icon={<Picture name="mapView" size={20} color={COLORS.white} />}
    onPress={onPress}
  />
);
