// The simulated bank: finds the reply to a request in the tables of the features.
import {devices} from './devices';
import {home} from './home';
import {outlets} from './outlets';
import {pages} from './pages';
import {promotion} from './promotion';
import type {Replies, Reply} from './reply';
import {type BankRequest, readBody} from './request';
import type {Session} from './session';
import {signIn} from './signIn';
import {signUp} from './signUp';
import {visits} from './visits';

const features: Replies[] = [signIn, signUp, home, visits, outlets, devices, promotion, pages];

interface Entry {
  method?: string;
  pattern: RegExp;
  weight: number;
  reply: Replies[string];
}

const toEntries = (replies: Replies): Entry[] =>
  Object.entries(replies).map(([key, reply]) => {
    const [path, method] = key.split(' ').reverse();
    return {
      method,
      pattern: new RegExp(`${path.replace(/\./g, '\\.').replace(/\{(\w+)\}/g, '(?<$1>[^/]+)')}$`),
      weight: path.replace(/\{\w+\}/g, '').length,
      reply,
    };
  });

const standing = features.flatMap(toEntries);

function find(entries: Entry[], method: string, path: string) {
  const fitting = entries.filter(entry => (entry.method ?? method) === method && entry.pattern.test(path));
  return fitting.sort((one, other) => other.weight - one.weight)[0];
}

/**
 * Answers one request. `body` may come as it was sent. `instead` holds replies that go before the features' own:
 * a test's way to have the bank say something else.
 */
export function answer(request: Omit<BankRequest, 'at'>, session: Session, instead: Replies = {}): Reply {
  const {method, headers, body} = request;
  // Test environments put their name behind the service's.
  const path = request.path
    .replace(/\/ev\d(?=\/)/, '')
    .replace(/\/{2,}/g, '/')
    .replace(/(.)\/$/, '$1');
  const entry = find(toEntries(instead), method, path) ?? find(standing, method, path);
  const clear: BankRequest = {
    ...request,
    path,
    at: {...entry?.pattern.exec(path)?.groups},
    body: readBody(body, headers['content-type']),
  };
  session.requests.push(clear);
  if (!entry) return {status: 404, body: {message: `The simulated bank has no reply for ${method} ${path}`}};
  try {
    return typeof entry.reply === 'function' ? entry.reply(clear, session) : entry.reply;
  } catch (reason) {
    return {status: 500, body: {message: `The simulated bank failed at ${method} ${path}: ${reason}`}};
  }
}
