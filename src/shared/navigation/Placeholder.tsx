import {useNavigation} from '@react-navigation/native';
import {Button} from '../ui/Button';
import {Empty} from '../ui/Empty';
import {Screen} from '../ui/Screen';

/** Stands where a screen isn't built yet. Not every route has a header to leave by. */
export function Placeholder() {
  const navigation = useNavigation();
  return (
    <Screen footer={navigation.canGoBack() && <Button title="Go back" onPress={navigation.goBack} />}>
      <Empty text="This screen is not available yet." />
    </Screen>
  );
}
