import {FormBuilderComponent, type FormProps} from '@/bbps/common/form/FormBuilderComponent';
import {SchemeLogo} from '@/bbps/common/form/SchemeLogo';
import {useHostRecord} from '@/bbps/common/shell/useHostRecord';
import {getbankUtilitiesParams} from '@/host/RNVTMUtilityBridge';
import {settings} from '@/settings';

export function MerchantForm(props: FormProps) {
  const {merchantMsisdn} = useHostRecord(getbankUtilitiesParams);
  return (
    <FormBuilderComponent
      {...props}
      customerId={merchantMsisdn}
      belowButton={<SchemeLogo address={settings.pages.logoUrl} size={40} />}
    />
  );
}
