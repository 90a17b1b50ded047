import type {FormRules} from '@/bbps/common/form/FormRules';
import {beforeDot} from '@/bbps/common/form/fieldText';
import {client} from '../requests/client';

export const formRules: FormRules = {
  fetchDropdownFields: path => client.fetchDropdownFields({path}),
  losesChoice: (dropdown, changed) => Number(dropdown.fieldId) > Number(changed.fieldId),
  flags: ['isDirectPay'],
  sentValueOf: bill => bill,
  wholeAmount: beforeDot,
  prefixFor: valuePrefix => valuePrefix,
  choiceText: text => text,
  mayOpenList: async () => true,
};
