// Compares the settings of a release with the shape of the development settings.

const isHostName = text => /^([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i.test(text);
const isPage = text => URL.canParse(text) && new URL(text).protocol === 'https:';

const buildTypes = ['release', 'preprod', 'debug'];

const rules = {
  // Only "release" binds the sign-in to the SIM card: a misspelt build type must not undo that.
  buildType: {holds: type => buildTypes.includes(type), wanted: `one of ${buildTypes.join(', ')}`},
  hosts: {holds: isHostName, wanted: 'a host name'},
  pages: {holds: isPage, wanted: 'an https address'},
  limits: {holds: ms => ms > 0, wanted: 'more than 0'},
};

const isGroup = value => typeof value === 'object' && value !== null;

/** Gives a message for each setting that is missing, unknown or malformed. */
function checkSettings(settings, shape, group = '') {
  const names = new Set([...Object.keys(shape), ...Object.keys(settings)]);
  return [...names].flatMap(name => {
    const [value, model, path] = [settings[name], shape[name], group + name];
    if (value === undefined) return `${path} is missing`;
    if (model === undefined) return `${path} is unknown`;
    if (isGroup(model) && isGroup(value)) return checkSettings(value, model, `${path}.`);
    if (typeof value !== typeof model || isGroup(value)) {
      return `${path} must be ${isGroup(model) ? 'a group' : `a ${typeof model}`}`;
    }
    if (value === '') return `${path} is empty`;
    const rule = rules[path.split('.')[0]];
    return !rule || rule.holds(value) ? [] : `${path} must be ${rule.wanted}`;
  });
}

/** Finds a host of the sandbox, also in the address of a page or in an e-mail address. */
const sandboxHost = /[a-z\d]\.example\.?(?![\w.-])/i;

const entriesOf = (settings, group = '') =>
  Object.entries(settings).flatMap(([name, value]) =>
    isGroup(value) ? entriesOf(value, `${group}${name}.`) : [[group + name, value]],
  );

/** Gives a message for each well-formed setting that was left from development and must not reach a host app. */
function checkRelease(settings) {
  const faults = entriesOf(settings)
    .filter(([, value]) => sandboxHost.test(value))
    .map(([path]) => `${path} has a host of the sandbox (.example)`);
  if (settings.buildType === 'release' && settings.debug) faults.push('debug must be false in a "release"');
  return faults;
}

module.exports = {checkRelease, checkSettings};
