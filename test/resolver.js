const resolve = require('@react-native/jest-preset/jest/resolver');
const {toStandIn} = require('../sandbox/standIns');

module.exports = (name, options) => toStandIn(resolve(name, options));
