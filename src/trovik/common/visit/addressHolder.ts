import {getAddress, type MuteSignal, refreshLocation} from '@/trovik/core/phone/positions';

/**
 * The phone's present address. Its position is stored for later requests. Undefined if there is no position, which was
 * shown to the user; '' if the host finds no address.
 */
export async function findAddress(signal?: MuteSignal): Promise<string | undefined> {
  const position = await refreshLocation(signal);
  if (!position) return undefined;
  return (await getAddress(position.latitude, position.longitude)).address ?? '';
}

export type AddressHolder = ReturnType<typeof createAddressHolder>;

/** Keeps the last address that was found, so that a press doesn't have to wait for one. It is '' at first. */
export function createAddressHolder() {
  let lastAddress = '';

  const refresh = async () => {
    lastAddress = (await findAddress({inBackground: true})) || lastAddress;
  };

  return {
    refresh,
    /** Returns the last address, and looks for a newer one for the next time. */
    take: () => {
      void refresh();
      return lastAddress;
    },
  };
}
