// The simulated bank: finds the reply to a request in the tables of the features.
import {allReplies} from './allReplies';
import type {Replies, Reply} from './reply';
import {type BankRequest, readBody} from './request';
import type {Session} from './session';

interface Entry {
  method?: string;
  /** The path, with `{}` for each variable part. */
  path: string;
  pattern: RegExp;
  weight: number;
  reply: Replies[string];
}

const toEntries = (replies: Replies): Entry[] =>
  Object.entries(replies).map(([key, reply]) => {
    const [path, method] = key.split(' ').reverse();
    return {
      method,
      path: path.replace(/\{\w+\}/g, '{}'),
      pattern: new RegExp(`${path.replace(/\./g, '\\.').replace(/\{(\w+)\}/g, '(?<$1>[^/]+)')}$`),
      weight: path.replace(/\{\w+\}/g, '').length,
      reply,
    };
  });

/** Joins the entries of several files. Two that answer the same path are an error: one of them would never be used. */
export function joinReplies(files: Record<string, Replies>): Entry[] {
  const entries = Object.entries(files).flatMap(([file, replies]) =>
    toEntries(replies).map(entry => ({...entry, file})),
  );
  for (const entry of entries) {
    const {file, path, method} = entry;
    const twin = entries.find(
      other => other !== entry && other.path === path && (!method || (other.method ?? method) === method),
    );
    if (twin) throw new Error(`${path} is answered twice: by ${file} and by ${twin.file}`);
  }
  return entries;
}

const usualEntries = joinReplies(allReplies);

function find(entries: Entry[], method: string, path: string) {
  const fitting = entries.filter(entry => (entry.method ?? method) === method && entry.pattern.test(path));
  return fitting.sort((one, other) => other.weight - one.weight)[0];
}

/**
 * Answers one request. Its `body` may still be encrypted or a text. `instead` holds replies that replace the features'
 * own, for a test that needs another answer.
 */
export function answer(request: Omit<BankRequest, 'at'>, session: Session, instead: Replies = {}): Reply {
  const {method, headers, body} = request;
  // In test environments the name of the environment follows that of the service.
  const path = request.path
    .replace(/\/ev\d(?=\/)/, '')
    .replace(/\/{2,}/g, '/')
    .replace(/(.)\/$/, '$1');
  const entry = find(toEntries(instead), method, path) ?? find(usualEntries, method, path);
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
