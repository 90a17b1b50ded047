// Compares the settings of a release with the shape of the development settings.

const isHostName = text => /^([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i.test(text);
const isPage = text => URL.canParse(text) && new URL(text).protocol === 'https:';

const buildTypes = ['release', 'preprod', 'debug'];

const rules = {
  // Only "release" binds the sign-in to the SIM card: a misspelt build type must not undo that.
  buildType: {holds: type => buildTypes.includes(type), wanted: `one of ${buildTypes.join(', ')}`},
  hosts: {holds: isHostName, wanted: 'a host name'},
  pages: {holds: isPage, wanted: 'an https address'},
  // A limit that was meant in seconds would let every request fail.
  limits: {holds: ms => ms >= 1000, wanted: 'in milliseconds, at least 1000'},
  // Android looks for the name with one of these endings, and silently draws its own font if there is no such file.
  fonts: {
    holds: name => !/\.[ot]tf$/i.test(name),
    wanted: 'the name of a font file without .ttf or .otf',
  },
};

function kindOf(value) {
  if (Array.isArray(value)) return 'list';
  if (value === null) return 'null';
  return typeof value === 'object' ? 'group' : typeof value;
}

/** Returns a message for each setting that is missing, unknown or malformed. */
function checkSettings(value, model, path = '') {
  if (value === undefined) return [`${path} is missing`];
  if (model === undefined) return [`${path} is unknown`];
  const kind = kindOf(model);
  if (kindOf(value) !== kind) return [`${path || 'The file'} must be a ${kind}`];
  if (value.length === 0) return [`${path} is empty`];

  const pathOf = name => (path ? `${path}.${name}` : name);
  if (kind === 'list') return value.flatMap((entry, at) => checkSettings(entry, model[0], pathOf(at)));
  if (kind === 'group') {
    const names = new Set([...Object.keys(model), ...Object.keys(value)]);
    return [...names].flatMap(name => checkSettings(value[name], model[name], pathOf(name)));
  }
  const rule = rules[path.split('.')[0]];
  return !rule || rule.holds(value) ? [] : [`${path} must be ${rule.wanted}`];
}

/** Finds a host of the sandbox, also in the address of a page or in an e-mail address. */
const sandboxHost = /[a-z\d]\.example\.?(?![\w.-])/i;

const entriesOf = (settings, group = '') =>
  Object.entries(settings).flatMap(([name, value]) =>
    typeof value === 'object' ? entriesOf(value, `${group}${name}.`) : [[group + name, value]],
  );

/** What a release may well share with the development settings: the bank's name, and what its services prescribe. */
const shared = [
  'codes.beneficiaryRequestId',
  'codes.enquiryRequestId',
  'codes.transferIdPrefix',
  'codes.statementSessionId',
  'codes.placeholderDocumentNumber',
  'texts.BANK_LEGAL_NAME',
  'texts.bbpsAgentTerms.0',
];

/** Returns a message for each well-formed setting that was left from development and must not reach a host app. */
function checkRelease(settings, development) {
  const ownToDevelopment = new Set(
    entriesOf({codes: development.codes, texts: development.texts})
      .filter(([path]) => !shared.includes(path))
      .map(([, value]) => value),
  );
  const faults = entriesOf(settings).flatMap(([path, value]) => {
    if (sandboxHost.test(value)) return `${path} has a host of the sandbox (.example)`;
    return ownToDevelopment.has(value) ? `${path} is still that of the development settings` : [];
  });
  if (settings.buildType === 'release' && settings.debug) faults.push('debug must be false in a "release"');
  return faults;
}

module.exports = {checkRelease, checkSettings};
