// The categories of billers, and how they are divided into the carousel's pages.
import {recordsIn} from '@/shared/asSent';

export interface BillCategory {
  title?: string;
  iconUrl?: string;
  subCategory?: string;
  androidDeepLink?: string;
}

export interface CategoryResponse {
  categories?: BillCategory[];
  rowCount?: number | string;
  columnCount?: number | string;
}

const countOr = (usual: number, given: unknown) =>
  Number.isInteger(Number(given)) && Number(given) >= 1 ? Number(given) : usual;

export function pagesOf({categories, rowCount, columnCount}: CategoryResponse) {
  const all = recordsIn<BillCategory>(categories);
  const numColumns = countOr(4, columnCount);
  const perPage = countOr(2, rowCount) * numColumns;
  const pages = Array.from({length: Math.ceil(all.length / perPage)}, (_, page) =>
    all.slice(page * perPage, (page + 1) * perPage),
  );
  return {pages, numColumns};
}
