import {Empty} from '@/shared/ui/Empty';
import {Picture} from '@/trovik/assets/pictures';
import {useAppState} from '../state/store';

/**
 * In place of a list's rows, once the loader is off. The words hold for a list that is empty and for one that didn't
 * come, of which the user has been told.
 */
export function NothingToShow() {
  const isLoading = useAppState('toggleLoader');
  return !isLoading && <Empty picture={<Picture name="nothing" size={72} />} text="Nothing to show" />;
}
