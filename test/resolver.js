/**
 * Resolves module names for Jest: removes the alias, finds the file with the preset's resolver,
 * then lets toStandIn replace the result.
 */
const resolve = require('@react-native/jest-preset/jest/resolver');
const {toStandIn} = require('../sandbox/standIns');
const {withoutAlias} = require('../scripts/alias');

module.exports = (name, options) => toStandIn(resolve(withoutAlias(name), options));
