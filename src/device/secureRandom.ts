// Hermes has no `crypto`; the library gives it one that draws from the system's generator.
import 'react-native-get-random-values';

export const secureBytes = (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count));
