/*
 * Loads the bill categories on mount and returns them with the status that shows the loader or an
 * error.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {recordsIn} from '../../common/form/FieldDescriptor';
import {useStatus} from '../../common/shell/useStatus';
import {type BillCategory, getCategories} from '../requests/billRequests';

export function useCategories() {
  const status = useStatus();
  const [categories, setCategories] = useState<BillCategory[]>([]);
  const load = useEffectEvent(async () => {
    const {data, message} = await status.underLoader(getCategories());
    // A reply without data leaves the list as it was.
    if (data) setCategories(recordsIn(data.categories));
    else status.showError(message);
  });
  useEffect(() => void load(), []);
  return {status, categories};
}
