// Runs before the first walk: has this tree's preview built and served, and tells the walks its address.
import {fork} from 'node:child_process';

export default async function servePreview() {
  const server = fork(require.resolve('../../sandbox/preview/serveOnce.js'), {execArgv: []});
  process.env.PREVIEW = await new Promise<string>((resolve, reject) => {
    server.once('message', resolve);
    server.once('exit', () => reject(new Error('The preview does not build')));
  });
  server.unref();
  server.channel?.unref();
}
