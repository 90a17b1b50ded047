import {useState} from 'react';
import {useLifetime} from '../../shared/hooks/useLifetime';
import {useOnFirstShow} from '../../shared/hooks/useOnShow';
import {underLoader} from '../core/overlays/underLoader';
import {getAddress, refreshLocation} from '../core/phone/positions';

export interface Place {
  address: string;
  pincode: string;
}

/**
 * Where the phone is when the screen or popup opens; empty until that is known. The loader covers the search for the
 * position only, and once `handedOver` has ended it is another's to switch off.
 */
export function useCurrentPlace({
  onFound,
  handedOver,
}: {
  onFound?: (place: Place) => unknown;
  handedOver?: AbortSignal;
} = {}): Place {
  const life = useLifetime();
  const [place, setPlace] = useState<Place>({address: '', pincode: ''});

  useOnFirstShow(async () => {
    const position = await underLoader(refreshLocation, handedOver);
    if (!position) return;
    const {address, pin} = await getAddress(position.latitude, position.longitude);
    if (life.aborted) return;
    const found = {address: address ?? '', pincode: pin ?? ''};
    setPlace(found);
    onFound?.(found);
  });

  return place;
}
