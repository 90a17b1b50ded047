// Builds this tree's preview once and serves it on a free port, for the walks. They start this as a child process, get
// its address as a message, and it ends with them.
const http = require('node:http');
const Metro = require('metro');
const bank = require('../bank/server');
const preview = require('./metro');

async function serve() {
  const config = {...(await Metro.loadConfig()), reporter: {update: () => undefined}};
  const {code} = await Metro.runBuild(config, {
    entry: 'sandbox/index.ts',
    platform: 'web',
    dev: true,
    minify: false,
  });
  const bundle = Buffer.from(code);
  const sendBundle = (req, res) => {
    if (!req.url.startsWith('/sandbox/index.bundle')) return res.writeHead(404).end();
    res.writeHead(200, {'Content-Type': 'text/javascript; charset=utf-8'}).end(bundle);
  };
  const server = http.createServer((req, res) =>
    bank(req, res, () => preview.serve(req, res, () => sendBundle(req, res))),
  );
  server.listen(0, '127.0.0.1', () => process.send(`http://127.0.0.1:${server.address().port}`));
}

process.on('disconnect', () => process.exit());
serve().catch(reason => {
  console.error(reason.message);
  process.exit(1);
});
