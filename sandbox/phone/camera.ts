import type {Photo, PhotoOptions} from '@/device/camera';
import {sleep} from '@/shared/sleep';
import {respond} from '../host/answers';

const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 72 128" width="720" height="1280">
<rect width="72" height="128" fill="#cfe3f5"/><rect y="84" width="72" height="44" fill="#b9a38a"/>
<rect x="10" y="44" width="52" height="48" fill="#f4efe6"/><path d="M6 44h60l-6-14H12z" fill="#c2571a"/>
<rect x="16" y="56" width="16" height="36" fill="#6b4a32"/><rect x="38" y="56" width="18" height="16" fill="#7fb2d9"/>
<text x="36" y="41" font-family="sans-serif" font-size="7" fill="#fff" text-anchor="middle">SAMPLE SHOP</text></svg>`;

let taken = 0;

/** As on a phone, each photo has an address of its own, and takes a second to be scaled. */
async function sample(): Promise<Photo> {
  await sleep(1000);
  return {uri: `data:image/svg+xml;base64,${btoa(`${picture}<!-- ${++taken} -->`)}`, fileSize: 250_000};
}

/** Like the library, keeps only the callback of the last caller. */
let lastCaller = 0;

export async function takePhoto(options: PhotoOptions): Promise<Photo | null> {
  const caller = ++lastCaller;
  const photo = await respond('device.camera', [options], sample);
  return caller === lastCaller ? (photo as Photo | null) : new Promise(() => {});
}

export const compressPhoto = async (uri: string): Promise<string> =>
  respond('device.compress', [uri], uri) as string;
