/*
 * Wires the result of one hook into the page shell and the form inside it, so both work on the
 * same page and status.
 */
import {BillerForm} from '@/bbps/common/biller/BillerForm';
import {RetailerForm} from './form/RetailerForm';
import {useSchemeLogo} from './form/useSchemeLogo';
import type {RetailerScreenProps} from './routeTypes';
import {useRetailerBillerForm} from './useRetailerBillerForm';

/** The biller form of a category, or of the subscription that the host names. */
export function VTMPayBillHomeComponent(screen: RetailerScreenProps<'VTMPayBillHomeComponent'>) {
  const {status, page, form, handlePayload} = useRetailerBillerForm(screen);
  // No logo is requested while the page has no fields: a missing or an empty list gives false.
  const logo = useSchemeLogo(!!page.fields?.length);
  return (
    <BillerForm status={status} page={page}>
      <RetailerForm
        form={form}
        handlePayload={handlePayload}
        mspBillerId={screen.route.params.mspBiller}
        logo={logo}
      />
    </BillerForm>
  );
}
