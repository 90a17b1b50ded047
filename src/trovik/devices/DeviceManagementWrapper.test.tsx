/*
 * Opens the whole screen with a prepared menu, and checks the order of its entries and which of
 * them can be pressed.
 */
import {screen} from '@testing-library/react-native';
import {openScreen} from '~sandbox/testing/openScreen';

test("draws the bank's entries in their order, and the first button below them", async () => {
  // M03 comes twice: the first becomes the button at the bottom, and entry 6 appears nowhere.
  const deviceTypeList = [
    {menuId: 'M03', menuName: 'entry 5'},
    {menuId: 'M09', menuName: 'entry 1'},
    {menuId: 'M02', menuName: 'entry 2'},
    {menuId: 'M01', menuName: 'entry 3', menuList: [{menuId: 'SM03', menuName: 'entry 4'}]},
    {menuId: 'M03', menuName: 'entry 6'},
  ];
  await openScreen('devicemanagementwrapper', {state: {fetchDeviceManagementConfigData: {deviceTypeList}}});
  const shown = (await screen.findAllByText(/^entry/)).map(({props}) => props.children);
  expect(shown).toEqual([1, 2, 3, 4, 5].map(number => `entry ${number}`));
  // These are entry 2, which opens the orders, and entry 5.
  expect(screen.getAllByRole('button', {name: /^entry/, disabled: false})).toHaveLength(2);
  // No screen belongs to this entry.
  expect(screen.getByRole('button', {name: 'entry 4'})).toBeDisabled();
});
