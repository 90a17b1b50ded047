// Leaves out work whose result no test looks at. It took half of the tests' time.
import * as React from 'react';

// The preset's is a mock function, which would record each of React's many calls.
performance.now = () => Date.now();

// A drawing keeps its name and its role, but its strokes aren't drawn.
jest.mock('react-native-svg', () => {
  const {createElement} = require('react');
  const Svg = ({children: _strokes, ...props}: {children?: unknown}) => createElement('Svg', props);
  const parse = (text: string) => ({tag: /<(\w+)/.exec(text)?.[1]});
  const drawings = {__esModule: true, default: Svg, Svg, SvgXml: Svg, parse};
  return new Proxy(drawings, {get: (known, name) => Reflect.get(known, name) ?? name});
});

// React takes a stack trace for each element until this count is reached. If React renames the count, the tests only
// get slower.
const internals = Reflect.get(React, '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE');
Object.defineProperty(internals ?? {}, 'recentlyCreatedOwnerStacks', {
  get: () => Infinity,
  set: () => undefined,
});
