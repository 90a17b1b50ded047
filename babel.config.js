const path = require('node:path');

const src = path.join(__dirname, 'src', path.sep);

/** React Compiler leaves the components of tests alone: some count how often they are drawn, some fail on purpose. */
const isAppCode = (file = '') => file.startsWith(src) && !/\.test\.tsx?$/.test(file);

module.exports = {
  presets: ['module:@react-native/babel-preset'],
  overrides: [{test: isAppCode, plugins: ['babel-plugin-react-compiler']}],
};
