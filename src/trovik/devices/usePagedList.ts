import {useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';

interface Page<Row> {
  rows: Row[];
  pageCount: number;
}

/** `page` counts from 1. Returns nothing if the page failed to load. `life` ends when the list is closed. */
export type FetchPage<Row> = (page: number, life: AbortSignal) => Promise<Page<Row> | undefined>;

type Scrolled = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * A style for the list's content. It makes the content higher than the list: otherwise Android reports no drag, and
 * only a drag loads a failed page again.
 */
export const DRAGGABLE = {minHeight: '101%'} as const;

/**
 * A list that loads its next page when it is scrolled near its end, which means closer than `threshold` times its
 * height. Pass `paging` to the `FlatList`.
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

  // A list also reports its end when its height changes, for example when an indicator disappears. A failing call would
  // then be repeated forever, so only the user's scrolling loads a failed page again.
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
    // At the very end a drag doesn't scroll, so `onScroll` isn't called.
    onScrollEndDrag: retryAtEnd,
  };

  return {rows, isLoadingMore, paging};
}
