const path = require('node:path');

const src = path.join(__dirname, 'src', path.sep);

/** The components of a test count their own drawing, or fail on purpose: they stay as they are written. */
const isAppCode = (file = '') => file.startsWith(src) && !/\.test\.tsx?$/.test(file);

module.exports = {
  presets: ['module:@react-native/babel-preset'],
  overrides: [{test: isAppCode, plugins: ['babel-plugin-react-compiler']}],
};
