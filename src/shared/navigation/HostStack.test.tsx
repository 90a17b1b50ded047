import {NavigationContainer} from '@react-navigation/native';
import {render, screen} from '@testing-library/react-native';
import {press, pressBack} from '~sandbox/testing/user';
import {Button} from '../ui/Button';
import {plainSkin} from '../ui/skin';
import {HostStack} from './HostStack';
import type {StackScreenProps} from './routeTable';

type Routes = {Sound: undefined; Broken: undefined};

const Sound = ({navigation}: StackScreenProps<Routes, 'Sound'>) => (
  <Button title="Open" onPress={() => navigation.navigate('Broken')} />
);
const Broken = () => {
  throw new Error('Cannot be drawn');
};

test.each([
  ['a further screen fails to draw, its button', 'leads back', 'Sound', () => press('Go back'), 0],
  ['a further screen fails to draw, the back key', 'leads back', 'Sound', pressBack, 0],
  ['the first screen fails to draw, its button', 'closes the host', 'Broken', () => press('Go back'), 1],
  ['the first screen fails to draw, the back key', 'closes the host', 'Broken', pressBack, 1],
] as const)('if %s %s', async (_fails, _leads, first, leave, closings) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const close = jest.fn();
  const routes = {Sound: {screen: () => Sound}, Broken: {screen: () => Broken}};
  render(
    <NavigationContainer>
      <HostStack<Routes> {...{routes, first, close}} skin={plainSkin} Header={() => null} />
    </NavigationContainer>,
  );
  if (first === 'Sound') await press('Open');
  await screen.findByText(plainSkin.failureText);
  await leave();
  expect(close).toHaveBeenCalledTimes(closings);
  if (first === 'Sound') await screen.findByText('Open');
});
