import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';

/** A record from the host that the screen doesn't wait for. It is empty until it comes, however late. */
export function useHostRecord<Members extends object>(askHost: (answer: (record: Members) => void) => void) {
  const [record, setRecord] = useState<Partial<Members>>({});
  useOnFirstShow(() => askHost(answer => setRecord(answer ?? {})));
  return record;
}
