/*
 * Runs `answer` and `joinReplies` in memory, with no server in between. Each request goes through
 * `ask`, which starts a fresh session, so the request recorded at index 0 is the one just sent. A
 * test then looks either at the reply, to see which entry was chosen, or at the recorded request,
 * to see how its body was read. `joinReplies` is called directly, because its check for
 * overlapping entries throws while the table is being built.
 */
import {answer, joinReplies} from './answer';
import {ok, type Replies} from './reply';
import {newSession} from './session';

const ask = (
  path: string,
  {replies, ...request}: {replies?: Replies; method?: string; type?: string; body?: string},
) => {
  const {method = 'POST', type = 'application/json', body} = request;
  const session = newSession();
  const headers = {'content-type': type};
  const reply = answer({method, host: 'test.example', path, query: {}, headers, body}, session, replies);
  return {reply, request: session.requests[0]};
};

test.each([
  ['POST', '/ret172/task-service/v1/tasks', 'tasks'],
  ['POST', '/trovik/task-service/ev4/v1/tasks/', 'tasks'],
  ['GET', '/ret172/task-service/v1/tasks', 'list of tasks'],
  ['POST', '/ret172/task-service/v1/tasks/17', 'task 17'],
  ['POST', '/ret172/task-service/v1/tasks/new', 'new task'],
])('%s %s is answered by the entry that fits best', (method, path, data) => {
  // Patterns are tied only to the end of the path, so the prefix `/ret172/task-service` needs no
  // entry. Where several fit, the longest path without its placeholders wins: `/v1/tasks/new`
  // weighs 13 and `/v1/tasks/{id}` 10. For GET the fourth entry weighs 22 against 9.
  const replies: Replies = {
    '/v1/tasks/{id}': ({at}) => ok(`task ${at.id}`),
    '/v1/tasks/new': ok('new task'),
    '/v1/tasks': ok('tasks'),
    'GET /task-service/v1/tasks': ok('list of tasks'),
  };
  expect(ask(path, {method, replies}).reply).toEqual(ok(data));
});

test('two files may answer the same path only for different methods', () => {
  const join = (one: string, other: string) => () =>
    joinReplies({team: {[one]: ok()}, devices: {[other]: ok()}});
  // Placeholder names don't count, as both paths become `/v1/users/{}`, and an entry without a
  // method overlaps with GET.
  expect(join('GET /v1/users/{id}', '/v1/users/{mobileNo}')).toThrow('by team and by devices');
  expect(join('GET /v1/users', 'POST /v1/users')).not.toThrow();
});

test('a request to an unknown path is told so', () => {
  const {status, body} = ask('/nowhere', {}).reply;
  expect(status).toBe(404);
  expect(body).toEqual({message: 'The simulated bank has no reply for POST /nowhere'});
});

// {"name":"आशा"}
const encrypted = 'data=eyJuYW1lIjoi4KSG4KS24KS%2BIn0%3D&key=sandbox';
/**
 * The file's content is the fourth piece, six bytes that resemble a boundary but lack its `x`. A
 * reader that splits at `--` alone would lose them and miss the size of 6.
 */
const form = [
  '--x\r\nContent-Disposition: form-data; name="person"\r\n\r\n',
  encrypted,
  '\r\n--x\r\nContent-Disposition: form-data; name="file"; filename="a.jpg"\r\nContent-Type: image/jpeg\r\n\r\n',
  '\r\n--\r\n',
  '\r\n--x--\r\n',
].join('');

test.each([
  ['encrypted', 'application/json', encrypted, {name: 'आशा'}],
  ['JSON', 'application/json', '{"name":"Asha"}', {name: 'Asha'}],
  [
    'a form',
    'multipart/form-data; boundary=x',
    form,
    {person: {name: 'आशा'}, file: {name: 'a.jpg', type: 'image/jpeg', size: 6}},
  ],
  ['empty', 'application/json', '', {}],
])('reads a body that is %s', (_, type, body, clear) => {
  // `answer` records the request before it looks at whether an entry was found, so the path `/`
  // needs no reply here.
  expect(ask('/', {type, body}).request.body).toEqual(clear);
});
