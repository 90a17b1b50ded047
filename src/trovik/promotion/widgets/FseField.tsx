import {track} from '@/shared/track';
import {TextInputNew} from '@/trovik/core/widgets/TextInputNew';
import {type Form, useError, useValue} from '@/trovik/onboarding/common/form/form';

/** One field in a step's table of fields. All fields must be filled in. */
export interface FseFieldSpec<Name extends string> {
  name: Name;
  title: string;
  placeholder: string;
  maxLength: number;
  /** Returns the part of the typed text that is kept. */
  filter: (text: string) => string;
  /** `event` is logged when a text of `after` characters is changed. */
  typing: {event: string; after: number};
}

type Props<Name extends string> = FseFieldSpec<Name> & {form: Form<Record<Name, string>>};

export function FseField<Name extends string>({form, name, filter, typing, ...field}: Props<Name>) {
  const value = useValue(form, name);
  const error = useError(form, name);
  const onChangeText = (text: string) => {
    if (value.length === typing.after) track(typing.event);
    form.edit({[name]: filter(text)} as Record<Name, string>);
  };
  return <TextInputNew {...field} required value={value} error={error} onChangeText={onChangeText} />;
}
