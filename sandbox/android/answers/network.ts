// React Native's native side of `XMLHttpRequest` and `fetch`, with the simulated bank behind it.
import {DeviceEventEmitter} from 'react-native';
import {fileSize} from '../../phone/files';
import {askBank} from '../bank';
import type {NativeAnswers} from '../nativeModules';

interface Body {
  string?: string;
  formData?: {fieldName: string; string?: string; name?: string; type?: string}[];
}

function bodyOf({string, formData}: Body) {
  if (!formData) return string;
  const form = new FormData();
  for (const {fieldName, string, name = 'file', type} of formData) {
    form.append(fieldName, string ?? new File(['file'], name, {type}));
  }
  return form;
}

const blobs: string[] = [];
const toBlob = (text: string) => ({blobId: String(blobs.push(text) - 1), offset: 0, size: text.length});

async function replyTo(method: string, url: string, headers: [string, string][], body: Body) {
  if (url.startsWith('file:')) return {status: 0, text: ' '.repeat(await fileSize(url))};
  return askBank(method, url, headers, bodyOf(body));
}

export const answers: NativeAnswers = {
  Networking: {
    async sendRequest(method, url, id, headers, body, responseType) {
      const {status, text} = await replyTo(method, url, headers, body);
      DeviceEventEmitter.emit('didReceiveNetworkResponse', [id, status, {}, url]);
      DeviceEventEmitter.emit('didReceiveNetworkData', [id, responseType === 'blob' ? toBlob(text) : text]);
      DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, null]);
    },
  },
  BlobModule: {getConstants: () => ({})},
  FileReaderModule: {readAsText: ({blobId}) => blobs[blobId]},
};
