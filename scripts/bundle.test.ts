import {spawnSync} from 'node:child_process';

// Gradle runs this command for each variant that it isn't told to leave out, and would put the bundle into the app.
test("React Native's own command makes no bundle for Android", () => {
  const options = ['--platform', 'android', '--dev', 'false', '--entry-file', 'index.js'];
  const output = ['--bundle-output', 'build/gradle/index.android.bundle'];
  const {status, stderr} = spawnSync(
    process.execPath,
    ['node_modules/react-native/cli.js', 'bundle', ...options, ...output],
    {encoding: 'utf8', env: {...process.env, CHECKED_SETTINGS: undefined}},
  );
  expect(status).not.toBe(0);
  expect(stderr).toContain('npm run bundle -- --settings production.json');
});
