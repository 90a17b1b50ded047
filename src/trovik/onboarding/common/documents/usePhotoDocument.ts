import {useRef, useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {ImagePickerHandler} from '@/trovik/core/phone/ImagePickerHandler';
import {type SentDocument, sendPhotos, type UploadRules} from './sendPhotos';

interface PhotoList {
  fewest: number;
  most: number;
  /** The popup when another photo is to be taken for a full list. */
  tooMany: string;
}

interface PhotoDocument<List extends string> extends UploadRules {
  /** In the order of the PDF's pages. */
  lists: Record<List, PhotoList>;
  /** The popup when "Upload" is pressed while a list is too short. */
  tooFew: string;
  /** Whether the photos must be uploaded again after one was removed. */
  removalClears?: boolean;
}

/** The photos of a step, which go to the bank as one PDF. */
export function usePhotoDocument<List extends string>({
  lists,
  tooFew,
  removalClears,
  ...uploadRules
}: PhotoDocument<List>) {
  const [photos, setPhotos] = useState<Partial<Record<List, string[]>>>({});
  const [sent, setSent] = useState<SentDocument>();
  /** The upload that is running. */
  const sending = useRef<AbortController>(undefined);
  const photosOf = (list: List) => photos[list] ?? [];

  /** Whether the list has room for another photo. If not, the user is told. */
  function hasRoom(list: List): boolean {
    const isFull = photosOf(list).length >= lists[list].most;
    if (isFull) onErrorHandler({message2: lists[list].tooMany});
    return !isFull;
  }

  const add = (list: List, path: string) =>
    setPhotos(now => ({...now, [list]: [...(now[list] ?? []), path]}));

  /**
   * Takes a photo, and returns whether one was added. A screen that shows a photo for approval first uses `hasRoom` and
   * `add` instead.
   */
  const take = useSingleRun(async (list: List) => {
    if (!hasRoom(list)) return false;
    const {path} = await ImagePickerHandler();
    if (path) add(list, path);
    return !!path;
  });

  /** Also voids an upload that is still running, as it has a photo that is no longer there. */
  function clearUpload() {
    sending.current?.abort();
    sending.current = undefined;
    setSent(undefined);
  }

  function remove(list: List, path: string) {
    setPhotos(now => ({...now, [list]: now[list]?.filter(other => other !== path)}));
    if (removalClears) clearUpload();
  }

  function clear() {
    setPhotos({});
    clearUpload();
  }

  /** Does nothing while another upload is running. */
  async function upload() {
    if (sending.current) return undefined;
    const names = Object.keys(lists) as List[];
    if (names.some(list => photosOf(list).length < lists[list].fewest)) {
      onErrorHandler({message2: tooFew});
      return undefined;
    }
    const own = new AbortController();
    sending.current = own;
    const document = await underLoader(
      () => sendPhotos(names.flatMap(photosOf), uploadRules, own.signal),
      own.signal,
    );
    if (own.signal.aborted) return undefined;
    sending.current = undefined;
    if (document) setSent(document);
    return document;
  }

  return {photosOf, hasRoom, add, take, remove, clear, upload, sent};
}
