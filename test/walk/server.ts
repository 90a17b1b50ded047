// Makes sure that the preview is served, and builds, before the first walk.
import {spawn} from 'node:child_process';
import {setTimeout as wait} from 'node:timers/promises';

const origin = 'http://localhost:8081';

const readPage = () =>
  fetch(`${origin}/preview`).then(
    reply => reply.text(),
    () => undefined,
  );

function startServer() {
  // In a process group of its own, so that it can be ended with all its workers.
  const server = spawn('npm', ['start'], {detached: true, stdio: 'ignore'});
  server.unref();
  process.once('exit', () => process.kill(-(server.pid as number)));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(1));
}

export default async function preparePreview() {
  let page = await readPage();
  if (page === undefined) startServer();
  for (let second = 0; page === undefined; second++) {
    if (second === 60) throw new Error('The preview server does not start; see `npm start`.');
    await wait(1000);
    page = await readPage();
  }
  const bundle = await fetch(origin + /<script src="([^"]+)"/.exec(page)?.[1]);
  if (!bundle.ok) throw new Error(`The preview does not build: ${(await bundle.json()).message}`);
}
