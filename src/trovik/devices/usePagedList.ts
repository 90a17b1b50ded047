import {useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';

interface Page<Row> {
  rows: Row[];
  pageCount: number;
}

/** Counts from 1, and gives nothing for a page that didn't come. `life` ends when the list has gone. */
export type FetchPage<Row> = (page: number, life: AbortSignal) => Promise<Page<Row> | undefined>;

type Scrolled = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * For the list's content: Android reports no drag of a list that fits, and only a drag asks again for a page that
 * didn't come.
 */
export const DRAGGABLE = {minHeight: '101%'} as const;

/**
 * A list that grows by a page whenever it is scrolled to within `threshold` of its height from its end. `paging`
 * is for the `FlatList`.
 */
export function usePagedList<Row>(fetchPage: FetchPage<Row>, threshold: number) {
  const life = useLifetime();
  const [rows, setRows] = useState<Row[]>([]);
  const [isLoadingMore, setLoadingMore] = useState(false);
  const progress = useRef({page: 0, pageCount: 1, isLoading: false, hasFailed: false});
  const lastOffset = useRef(0);

  const loadNext = async () => {
    const {page, pageCount, isLoading} = progress.current;
    if (isLoading || page >= pageCount) return;
    progress.current.isLoading = true;
    setLoadingMore(page > 0);
    const next = await fetchPage(page + 1, life);
    progress.current = next
      ? {page: page + 1, pageCount: next.pageCount, isLoading: false, hasFailed: false}
      : {page, pageCount, isLoading: false, hasFailed: true};
    setLoadingMore(false);
    if (next) setRows(before => before.concat(next.rows));
  };

  useOnFirstShow(loadNext);

  // A list also reports its end when its height changes, as when an indicator goes: a failing call would repeat
  // itself for ever. So only the user's scrolling asks again for a page that didn't come.
  const retryAtEnd = ({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}: Scrolled) => {
    const rest = contentSize.height - layoutMeasurement.height - contentOffset.y;
    if (progress.current.hasFailed && rest <= threshold * layoutMeasurement.height) void loadNext();
  };

  const paging = {
    onEndReachedThreshold: threshold,
    onEndReached: () => {
      if (!progress.current.hasFailed) void loadNext();
    },
    onScroll: (scrolled: Scrolled) => {
      const offset = scrolled.nativeEvent.contentOffset.y;
      if (offset > lastOffset.current) retryAtEnd(scrolled);
      lastOffset.current = offset;
    },
    // At the very end a drag moves nothing.
    onScrollEndDrag: retryAtEnd,
  };

  return {rows, isLoadingMore, paging};
}
