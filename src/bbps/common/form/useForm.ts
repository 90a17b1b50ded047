import {useEffect, useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {createForm, type FormSetup} from './createForm';

/** A form for as long as its screen lives. The setup is read once. */
export function useForm(setup: FormSetup) {
  const life = useLifetime();
  const [form] = useState(() => createForm(setup, life));
  useEffect(() => form.start(), [form]);
  return form;
}
