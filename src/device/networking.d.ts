import 'react-native';

declare module 'react-native' {
  /** Missing in the library's own types. */
  const Networking: {clearCookies(done: (hadAny: boolean) => void): void};
}
