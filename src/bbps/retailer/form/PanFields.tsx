/*
 * Draws the inputs for the PAN details. The values and errors live in the caller's entry, and a
 * changed text goes back to it with the field's name.
 */
import {texts} from '@/bbps/common/texts';
import {Field} from '@/shared/ui/Field';
import {Constants} from '../Constants';
import type {PanEntry} from '../payment/usePanEntry';

/**
 * Each name is a key of both values and errors, so it must match the entry's own names.
 */
const fields = [
  {name: 'panNumber', label: Constants.pan_number, autoCapitalize: 'characters'},
  {name: 'panHolderName', label: Constants.pan_holder_name, autoCapitalize: 'words'},
  {name: 'dob', label: Constants.date_of_birth, autoCapitalize: 'none'},
] as const;

export const PanFields = ({pan: {values, errors, onChange}}: {pan: PanEntry}) =>
  fields.map(({name, label, autoCapitalize}) => (
    <Field
      key={name}
      label={label}
      value={values[name]}
      error={errors[name]}
      autoCapitalize={autoCapitalize}
      autoCorrect={false}
      autoComplete="off"
      returnKeyLabel={texts.done}
      onChangeText={text => onChange(text, name)}
    />
  ));
