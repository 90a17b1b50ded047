import {useEffect, useState} from 'react';

/** A record of the host's that nothing waits for: it is empty until it has come, however late. */
export function useHostRecord<Members extends object>(askHost: (answer: (record: Members) => void) => void) {
  const [record, setRecord] = useState<Partial<Members>>({});
  useEffect(() => void askHost(answer => setRecord(answer ?? {})), [askHost]);
  return record;
}
