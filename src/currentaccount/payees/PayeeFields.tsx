import {type ReactNode, useState} from 'react';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import {Link} from '@/shared/ui/Link';
import {Cont} from '../constants/Cont';
import {BankToggle} from './BankToggle';
import {SearchIfsc} from './SearchIfsc';
import type {PayeeForm} from './usePayeeForm';

/** The bank switch and the fields for the chosen side. `children` are rendered below them. */
export function PayeeFields({form, children}: {form: PayeeForm; children?: ReactNode}) {
  const {isWithinBank, field, toggleBankType} = form;
  return (
    <>
      <BankToggle isWithinBank={isWithinBank} onChange={toggleBankType} />
      <Card gap={12}>
        <CustomTextInput label={Cont.Beneficiary_name} maxLength={30} {...field('name')} />
        {!isWithinBank && <AccountFields form={form} />}
        <CustomTextInput
          label={Cont.Beneficiary_mobile_number}
          keyboardType="number-pad"
          maxLength={10}
          {...field('mobileNo')}
        />
        {children}
      </Card>
    </>
  );
}

const accountNumber = {keyboardType: 'number-pad', maxLength: 18} as const;

function AccountFields({form: {field, setIfsc}}: {form: PayeeForm}) {
  const [isSearching, setSearching] = useState(false);
  const search = () => {
    dismissKeyboard();
    setSearching(true);
  };
  const take = (ifsc: string) => {
    setSearching(false);
    setIfsc(ifsc);
  };
  return (
    <>
      <CustomTextInput
        label={Cont.Account_number}
        secureTextEntry
        {...accountNumber}
        {...field('accountNo')}
      />
      <CustomTextInput label={Cont.Confirm_account_number} {...accountNumber} {...field('confirmation')} />
      <CustomTextInput
        label={Cont.IFSC_Code}
        maxLength={11}
        autoCapitalize="characters"
        end={<Link title={Cont.search_ifsc_code} size={12} onPress={search} style={styles.search} />}
        {...field('ifscCode')}
      />
      {isSearching && <SearchIfsc onClick={take} onCloseClick={() => setSearching(false)} />}
    </>
  );
}

// At large text the link wraps, and so leaves room for the code.
const styles = StyleSheet.create({search: {maxWidth: 116}});
