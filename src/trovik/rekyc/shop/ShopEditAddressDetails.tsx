/*
 * Shows the shared shop form for a shop edit, with a retry that the re-KYC doesn't pass.
 */
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {ShopForm} from './ShopForm';
import {useShopEditAddress} from './useShopEditAddress';

export function ShopEditAddressDetails({route}: ScreenProps<'ShopEditAddressDetails'>) {
  const step = useShopEditAddress(route.params);
  return <ShopForm step={step} onRetry={step.retry} />;
}
