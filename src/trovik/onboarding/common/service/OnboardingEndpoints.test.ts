test.each([
  ['release', 'services.trovik.example', ['trovikapp', 'trovikapp', 'ca_mapp']],
  ['debug', 'test.trovik.example', ['ret130', 'ret150', 'cmsb2b/ca_mapp']],
])('a %s build asks %s', (buildType, host, [distributor, retailer, directory]) => {
  // The table reads the build type when it is loaded.
  jest.resetModules();
  require('@/settings').settings.buildType = buildType;
  const {OnboardingEndpoints} = require('./OnboardingEndpoints') as typeof import('./OnboardingEndpoints');
  const {createAppId, uploadFile, getBank} = OnboardingEndpoints;
  expect({distributor: createAppId.api(), retailer: uploadFile.api(), directory: getBank.api()}).toEqual({
    distributor: `https://${host}/${distributor}/dist/api/v1/application/create`,
    retailer: `https://${host}/${retailer}/api/v2/files`,
    directory: `https://${host}/${directory}/ca_banks/api/v1/banks`,
  });
});

test('the address that deletes a document keeps its two slashes, and an id adds none', () => {
  const {OnboardingEndpoints} = require('./OnboardingEndpoints') as typeof import('./OnboardingEndpoints');
  expect(OnboardingEndpoints.deleteDocument.api({id: 'a/1'})).toMatch(/\/delete\/docId\/\/a%2F1$/);
});
