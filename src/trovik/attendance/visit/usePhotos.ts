import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {ImagePickerHandler} from '@/trovik/core/phone/ImagePickerHandler';
import type {CheckInConfig} from '@/trovik/core/state/areas/home';
import {store} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {deletePhotos, uploadBranding, uploadPhoto} from './photoRequests';

type PhotoKind = 'Compliance' | 'Marketing' | 'Branding';

/** In the order in which they are asked for. */
const flags: [PhotoKind, keyof NonNullable<CheckInConfig['imageConfig']>][] = [
  ['Compliance', 'compliance'],
  ['Marketing', 'marketingActivity'],
  ['Branding', 'shopBranding'],
];

interface Held {
  /** For the branding, the one from outside. */
  photo?: string;
  inside?: string;
  /** There once the photos are uploaded. */
  documentId?: string;
}

const none: Record<PhotoKind, Held> = {Compliance: {}, Marketing: {}, Branding: {}};

/** The photos of the visit to an outlet. */
export function usePhotos(outletNo: string) {
  const [held, setHeld] = useState(none);
  const [missing, setMissing] = useState<Partial<Record<PhotoKind, boolean>>>({});

  const change = (kind: PhotoKind, next: Held) => setHeld(all => ({...all, [kind]: next}));
  const keep = (kind: PhotoKind, next: Held) => {
    change(kind, next);
    setMissing(marks => ({...marks, [kind]: false}));
  };

  return {
    held,
    missing,

    take: useSingleRun(async (kind: 'Compliance' | 'Marketing') => {
      track(EventConst.Trovik_MerchantDetails_CAPTURE_COMPLIANCE);
      const {path: photo} = await ImagePickerHandler();
      const documentId = photo && (await uploadPhoto(kind, outletNo, photo));
      if (documentId) keep(kind, {photo, documentId});
    }),
    takeInside: useSingleRun(async () => {
      const {path: inside} = await ImagePickerHandler();
      if (inside) setHeld(all => ({...all, Branding: {...all.Branding, inside}}));
    }),
    forgetInside: () => setHeld(all => ({...all, Branding: {...all.Branding, inside: undefined}})),
    /** Sends the pair. */
    takeOutside: useSingleRun(async () => {
      const {inside} = held.Branding;
      if (!inside) return onErrorHandler({message2: CommonConst.INSIDE_IMAGE_MESSAGE});
      const {path: photo} = await ImagePickerHandler();
      const documentId = photo && (await uploadBranding(outletNo, inside, photo));
      if (documentId) keep('Branding', {inside, photo, documentId});
    }),
    remove: useSingleRun(async (kind: PhotoKind) => {
      const {documentId} = held[kind];
      if (documentId && (await deletePhotos(documentId))) change(kind, {});
    }),

    /** Whether the user may go on; if not, the first kind that is missing is marked. */
    areComplete: () => {
      const demanded = store.getState().checkinConfigData?.imageConfig;
      const [first] = flags.find(([kind, flag]) => demanded?.[flag] === true && !held[kind].documentId) ?? [];
      if (first) setMissing(marks => ({...marks, [first]: true}));
      return first === undefined;
    },
  };
}
