import 'react-native';

declare module 'react-native' {
  // React Native has this prop, but its TypeScript types lack it.
  interface FlatListProps<ItemT> {
    /** Keeps the rows as they are while `renderItem` and their items stay the same. */
    strictMode?: boolean;
  }
}
