import {useState} from 'react';
import type {BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {outcomeOf} from '../requests/outcome';
import type {Status} from '../shell/useStatus';
import type {CategoryResponse} from './categories';

export type CategoriesReply = ResponseEnvelope<CategoryResponse>;

/** Loads the categories once. If that fails, the user is told, and there are none. */
export function useCategories(status: Status, getCategories: () => Promise<BridgeResult<CategoriesReply>>) {
  const [categoryResponseList, setCategoryResponseList] = useState<CategoryResponse>();

  useOnFirstShow(async () => {
    const {data, message} = outcomeOf(await status.underLoader(getCategories()), {statusMayBeText: true});
    if (data) setCategoryResponseList(data);
    else status.showError(message);
  });

  return categoryResponseList;
}
