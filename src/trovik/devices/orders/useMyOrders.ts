import {useState} from 'react';
import {LayoutAnimation} from 'react-native';
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import type {DeviceOrder, DeviceOrderDetails} from '../deviceRecords';
import {OrderListApiCall, orderDetailsApiCall} from '../deviceRequests';
import {type FetchPage, usePagedList} from '../usePagedList';

const PAGE_SIZE = 20;

const loadOrders: FetchPage<DeviceOrder> = async (page, life) => {
  const reply = await OrderListApiCall({pageSize: PAGE_SIZE, page});
  if (!reply || life.aborted) return undefined;
  const rows = reply.orderList ?? [];
  if (page > 1 || rows.length > 0) return {rows, pageCount: Number(reply.totalPageCount) || 0};
  onErrorHandler({message2: CommonConst.NO_RECORD_FOUND});
  return {rows, pageCount: 0};
};

export function useMyOrders() {
  /** Kept here and not in the card, since the list removes cards that are scrolled far away. */
  const [expanded, setExpanded] = useState<{order: DeviceOrder; details?: DeviceOrderDetails}>();

  const toggleExpand = async (order: DeviceOrder, isExpanded: boolean) => {
    LayoutAnimation.easeInEaseOut();
    track(EventConst.TVK_CLICK_DM_MY_ORDERS_ORDER_FOR_EXTENSION);
    setExpanded(isExpanded ? undefined : {order});
    if (isExpanded) return;
    const details = await underLoader(() => orderDetailsApiCall(order.order_id));
    if (!details) return;
    setExpanded(now => (now?.order === order ? {order, details} : now));
    track(EventConst.TVK_VIEW_DM_MY_ORDERS_ORDER_EXTENDED);
  };

  return {...usePagedList(loadOrders, 0.5), expanded, toggleExpand};
}
