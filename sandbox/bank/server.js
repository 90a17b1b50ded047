// Mounts the simulated bank on the development server, under /bank/<host>/<path>. Give it to Metro as middleware.
const fs = require('node:fs');
require('../../scripts/requireTypescript');

const cookieName = 'bank';
const sessions = new Map();

/** Loads edited replies anew, so that they are used from the next request on. */
function watch() {
  fs.watch(__dirname, {persistent: false, recursive: true}, () => {
    for (const file of Object.keys(require.cache)) {
      if (file.startsWith(__dirname) && file.endsWith('.ts')) delete require.cache[file];
    }
  });
}

const readCookie = req => new RegExp(`\\b${cookieName}=([\\w-]+)`).exec(req.headers.cookie ?? '')?.[1];

function sessionOf(req) {
  const id = readCookie(req);
  if (!sessions.has(id)) sessions.set(id, require('./session').newSession());
  const session = sessions.get(id);
  session.mobileNo = req.headers['sandbox-user'] || session.mobileNo;
  return session;
}

async function answer(req, res) {
  const {pathname, searchParams} = new URL(req.url, 'http://localhost');
  const [, , host, ...path] = pathname.split('/');
  const chunks = [];
  for await (const chunk of req) chunks.push(chunk);
  const multipart = req.headers['content-type']?.startsWith('multipart/');
  const request = {
    method: req.method,
    host,
    path: `/${decodeURIComponent(path.join('/'))}`,
    query: Object.fromEntries(searchParams),
    headers: req.headers,
    // With "latin1" each byte is one character, which keeps the files of a form intact.
    body: Buffer.concat(chunks).toString(multipart ? 'latin1' : 'utf8'),
  };
  const {status = 200, body, type, delay = 0} = require('./answer').answer(request, sessionOf(req));
  const isText = typeof body === 'string';
  await new Promise(resolve => setTimeout(resolve, delay));
  res.writeHead(status, {'Content-Type': type ?? (isText ? 'text/html; charset=utf-8' : 'application/json')});
  res.end(isText ? body : JSON.stringify(body));
}

let isWatched = false;

module.exports = (req, res, next) => {
  if (!req.url.startsWith('/bank/')) {
    // Each browser has its own session at the bank.
    if (req.url.startsWith('/preview') && !readCookie(req)) {
      res.setHeader('Set-Cookie', `${cookieName}=${crypto.randomUUID()}; Path=/`);
    }
    return next();
  }
  if (req.url === '/bank/log') {
    return res
      .writeHead(200, {'Content-Type': 'application/json'})
      .end(JSON.stringify(sessionOf(req).requests));
  }
  if (!isWatched) watch();
  isWatched = true;
  answer(req, res).catch(error => {
    res.writeHead(500, {'Content-Type': 'text/plain'});
    res.end(`The simulated bank failed: ${error.stack}`);
  });
};
