/*
 * Shows the shared shop form with the step of a re-KYC.
 */
import {ShopForm} from './ShopForm';
import {useRekycShop} from './useRekycShop';

export function RekycShopDetails() {
  const step = useRekycShop();
  return <ShopForm step={step} />;
}
