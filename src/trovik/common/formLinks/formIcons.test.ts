import {store} from '@/trovik/core/state/store';
import {filterNSortFormIcons} from './formIcons';

test('form links are sorted by number, and deleted without a configuration', () => {
  const form = (displayOrder: string, screenType = 'HOMESCREEN') => ({
    screenType,
    displayOrder,
    name: '',
    link: '',
    iconURL: '',
  });
  filterNSortFormIcons({formIconList: [form('10'), form('2'), form('1', 'CHECKIN')]});
  expect(store.getState().homeScrenFormData.map(({displayOrder}) => displayOrder)).toEqual(['2', '10']);
  expect(store.getState().checkinFormData).toHaveLength(1);
  filterNSortFormIcons();
  expect(store.getState().homeScrenFormData).toEqual([]);
});
