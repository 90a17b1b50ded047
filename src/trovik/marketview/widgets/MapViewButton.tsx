import {Button} from '@/shared/ui/Button';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';

export const MapViewButton = ({onPress}: {onPress: () => void}) => (
  <Button
    small
    title={CommonConst.MAP_VIEW}
    icon={<Picture name="mapView" size={20} color={COLORS.white} />}
    onPress={onPress}
  />
);
