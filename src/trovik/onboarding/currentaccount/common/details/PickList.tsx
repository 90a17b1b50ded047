import type {FieldBasics} from '@/shared/ui/FieldFrame';
import {SelectField} from '@/shared/ui/SelectField';
import {textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {Cont} from '../tables/Cont';

export interface PickListProps extends Pick<FieldBasics, 'required' | 'error' | 'disabled'> {
  label: string;
  choices: readonly string[];
  /** The first entry, which empties the field. */
  blank?: string;
  /** Shown even if it isn't one of the choices. */
  value: string;
  onChange: (value: string) => void;
}

export const PickList = ({choices, blank = Cont.DROP_DOWN_MSG, ...field}: PickListProps) => (
  <SelectField
    {...field}
    text={field.value}
    placeholder={blank === field.label ? undefined : blank}
    options={[{value: '', label: blank}, ...choices.map(value => ({value, label: value}))]}
    look={textInputLook}
  />
);
