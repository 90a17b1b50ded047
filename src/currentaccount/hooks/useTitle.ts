import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect} from 'react';

/** For a screen whose header changes with its step. */
export function useTitle(title: string): void {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({title}), [navigation, title]);
}
