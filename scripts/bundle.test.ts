import {spawnSync} from 'node:child_process';

// Gradle runs this command for each variant that it isn't told to leave out, and would put the bundle into the app.
test("React Native's own command makes no bundle for Android", () => {
  const options = ['--platform', 'android', '--dev', 'false', '--entry-file', 'index.js'];
  const {status, stderr} = spawnSync(
    'node_modules/.bin/react-native',
    ['bundle', ...options, '--bundle-output', 'build/gradle/index.android.bundle'],
    {encoding: 'utf8', env: {...process.env, CHECKED_SETTINGS: undefined}},
  );
  expect(status).not.toBe(0);
  expect(stderr).toContain('npm run bundle -- --settings production.json');
});
