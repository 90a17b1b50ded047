import {useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {nowhere, type Place, placeAt} from '../place';

/**
 * Where the phone is when a popup opens; empty until that is known. The loader covers the search for the position only,
 * and once `handedOver` has ended it is another's to switch off.
 */
export function useCurrentPlace(handedOver: AbortSignal): Place {
  const life = useLifetime();
  const [place, setPlace] = useState(nowhere);

  useOnFirstShow(async () => {
    const position = await underLoader(refreshLocation, handedOver);
    const found = position && (await placeAt(position));
    if (found && !life.aborted) setPlace(found);
  });

  return place;
}
