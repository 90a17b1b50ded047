import {useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {createForm, type FormSetup} from './createForm';

/** The form of a screen. The setup is read only once. */
export function useForm(setup: FormSetup) {
  const life = useLifetime();
  const [form] = useState(() => createForm(setup, life));
  useOnFirstShow(form.start);
  return form;
}
