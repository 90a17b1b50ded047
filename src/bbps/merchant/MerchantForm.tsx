import {getbankUtilitiesParams} from '../../host/RNVTMUtilityBridge';
import {settings} from '../../settings';
import {FormBuilderComponent, type FormProps} from '../common/form/FormBuilderComponent';
import {SchemeLogo} from '../common/form/SchemeLogo';
import {useHostRecord} from '../common/shell/useHostRecord';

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
