import {answerNext} from '~sandbox/testing/network';
import {send} from './http';

test('the platform writes the content type of a form, with the boundary between its parts', async () => {
  const sent = answerNext({}, {});
  const headers = {'Content-Type': 'multipart/form-data', channel: 'PAPP'};
  for (const body of [new FormData(), 'text']) {
    await send({url: 'https://services.example/files', headers, body});
  }
  expect(sent.map(request => request.headers)).toEqual([{channel: 'PAPP'}, headers]);
});
