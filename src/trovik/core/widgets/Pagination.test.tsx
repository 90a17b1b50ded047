/*
 * Presses through `Pagination` as a user would, and reads the row back from the labels of its
 * numbered tabs. `Pagination` leaves the current page to its owner, so a small component holds it
 * here and passes each choice on to a mock. That lets a test compare both what is drawn and what
 * was asked for.
 */
import {act, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Provider} from 'react-redux';
import {press} from '~sandbox/testing/user';
import {loaderFor} from '../overlays/loaderFor';
import {store} from '../state/store';
import {Pagination} from './Pagination';

function Owner(props: {first: number; totalPageCount: number; onPaginate: (page: number) => void}) {
  const [page, setPage] = useState(props.first);
  const turn = (chosen: number) => {
    setPage(chosen);
    props.onPaginate(chosen);
  };
  return <Pagination page={page} totalPageCount={props.totalPageCount} onPaginate={turn} />;
}

const open = (totalPageCount: number, first = 1) => {
  const onPaginate = jest.fn();
  render(
    <Provider store={store}>
      <Owner first={first} totalPageCount={totalPageCount} onPaginate={onPaginate} />
    </Provider>,
  );
  return onPaginate;
};
/**
 * The arrows aren't tabs, so they are left out. A single page draws no tabs, which gives an empty
 * list.
 */
const shown = () => screen.queryAllByRole('tab', {name: /^Page/}).map(page => page.props.accessibilityLabel);
const pages = (...numbers: number[]) => numbers.map(number => `Page ${number}`);

test('the page numbers change only when the current page is no longer one of them', async () => {
  const onPaginate = open(10);
  expect(shown()).toEqual(pages(1, 2, 3, 4));
  await press('Page 4');
  expect(shown()).toEqual(pages(1, 2, 3, 4));
  await press('Next page');
  expect(shown()).toEqual(pages(5, 6, 7, 8));
  await press('Previous page');
  expect(shown()).toEqual(pages(4, 5, 6, 7));
  // Page 7 is still within 4 to 7; page 8 then gives 5 to 8, and page 9 gives 6 to 9.
  await press('Page 7');
  await press('Next page');
  await press('Next page');
  expect(shown()).toEqual(pages(6, 7, 8, 9));
  await press('Next page');
  expect(shown()).toEqual(pages(7, 8, 9, 10));
  expect(onPaginate.mock.calls.map(([page]) => page)).toEqual([4, 5, 4, 7, 8, 9, 10]);
});

// In the last case page 9 counts as page 6, so the row starts at 6 - 4 + 1 = 3.
test.each([
  [1, 1, []],
  [2, 1, pages(1, 2)],
  [6, 9, pages(3, 4, 5, 6)],
])('%i pages, on page %i', (total, page, expected) => {
  open(total, page);
  expect(shown()).toEqual(expected);
});

test('no other page can be chosen while a request runs', async () => {
  const onPaginate = open(3);
  const loader = loaderFor();
  act(loader.show);
  await press('Next page');
  act(loader.hide);
  expect(onPaginate).not.toHaveBeenCalled();
});
