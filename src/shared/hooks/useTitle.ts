import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect} from 'react';

/** For a screen whose header changes. While there is no title here, the header has the route's. */
export function useTitle(title?: string): void {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({title}), [navigation, title]);
}
