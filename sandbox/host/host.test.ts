import {NativeModules} from 'react-native';
import {addMethod} from './host';

const answer = () => undefined;

test.each([
  ['takes a missing text', [1, undefined, answer], undefined],
  ['throws for a text in place of a number', ['1', 'a', answer], /called with \(text, text, callback\)/],
  ['throws for a missing number', [undefined, 'a', answer], /called with/],
  ['throws for a number in place of a text', [1, 2, answer], /called with/],
  ['throws without its callback', [1, 'a'], /called with/],
])('like React Native, a host method %s', (_, args, fault) => {
  addMethod('Some.method', '(count: number, text, callback: {a: boolean, b})');
  const call = () => NativeModules.Some.method(...args);
  if (fault) expect(call).toThrow(fault);
  else expect(call).not.toThrow();
});
