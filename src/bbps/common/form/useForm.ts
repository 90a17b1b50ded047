import {useEffect, useState} from 'react';
import {createForm, type FormSetup} from './createForm';

/** A form for as long as its screen lives. The setup is read once. */
export function useForm(setup: FormSetup) {
  const [form] = useState(() => createForm(setup));
  useEffect(() => form.start(), [form]);
  return form;
}
