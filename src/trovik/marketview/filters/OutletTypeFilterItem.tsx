import {Choice} from '@/shared/ui/Choice';
import {Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {useAnyFailed} from '@/trovik/core/phone/useRemotePicture';
import type {OutletTypeFilter} from '@/trovik/core/state/areas/marketView';
import {RemotePictures} from '@/trovik/core/widgets/RemotePicture';

interface Props {
  item: OutletTypeFilter;
  itemClick: (item: OutletTypeFilter) => void;
}

export function OutletTypeFilterItem({item, itemClick}: Props) {
  const {description = '', imageUrls, isChecked} = item;
  const hasFailed = useAnyFailed(imageUrls ?? []);
  return (
    <Choice label={description} checked={isChecked} onPress={() => itemClick(item)}>
      <Row fill>
        {hasFailed ? <Picture name="Error" size={16} /> : <RemotePictures addresses={imageUrls} size={10} />}
        <Txt fill weight={isChecked ? 'bold' : 'regular'}>
          {description}
        </Txt>
      </Row>
    </Choice>
  );
}
