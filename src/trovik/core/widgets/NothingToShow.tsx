import {Empty} from '@/shared/ui/Empty';
import {Picture} from '@/trovik/assets/pictures';
import {useAppState} from '../state/store';

/**
 * Shown in place of a list's rows, once the loader is off. Its text fits an empty list, and also a list that failed to
 * load, of which the user has been told.
 */
export function NothingToShow() {
  const isLoading = useAppState('toggleLoader');
  return !isLoading && <Empty picture={<Picture name="nothing" size={72} />} text="Nothing to show" />;
}
