import {getAddress, refreshLocation, type Unheard} from '@/trovik/core/phone/positions';

/**
 * Where the phone is now; requests tell it from now on. Undefined without a position, which the user has been told
 * of; '' when nobody knows the address.
 */
export async function findAddress(signal?: Unheard): Promise<string | undefined> {
  const position = await refreshLocation(signal);
  if (!position) return undefined;
  return (await getAddress(position.latitude, position.longitude)).address ?? '';
}

export type HeldAddress = ReturnType<typeof createHeldAddress>;

/** The phone's address for a screen that passes it on: looked up beside everything else, "" until one is found. */
export function createHeldAddress() {
  let held = '';

  const refresh = async () => {
    held = (await findAddress()) || held;
  };

  return {
    refresh,
    /** The address that is known now; a newer one is being looked up. */
    take: () => {
      void refresh();
      return held;
    },
  };
}
