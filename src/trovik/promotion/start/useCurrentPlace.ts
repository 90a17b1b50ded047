import {useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {type Place, placeAt, unknownPlace} from '../place';

/**
 * Where the phone is when a popup opens. Empty until that is known. The loader is on only while the position is being
 * found.
 */
export function useCurrentPlace(): Place {
  const life = useLifetime();
  const [place, setPlace] = useState(unknownPlace);

  useOnFirstShow(async () => {
    const position = await underLoader(() => refreshLocation(), life);
    const found = position && (await placeAt(position));
    if (found && !life.aborted) setPlace(found);
  });

  return place;
}
