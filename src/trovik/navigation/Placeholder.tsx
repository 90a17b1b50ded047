import {useNavigation} from '@react-navigation/native';
import {Empty} from '../../shared/ui/Empty';
import {Screen} from '../../shared/ui/Screen';
import {MyButtonPaper} from '../core/widgets/MyButtonPaper';

/** Stands where a screen isn't built yet. Not every route has a header to leave by. */
export function Placeholder() {
  const navigation = useNavigation();
  return (
    <Screen footer={navigation.canGoBack() && <MyButtonPaper title="Go back" onPress={navigation.goBack} />}>
      <Empty text="This screen is not available yet." />
    </Screen>
  );
}
