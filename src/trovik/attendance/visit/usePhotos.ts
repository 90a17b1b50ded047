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

/** The kinds of photos, in the order in which missing ones are marked. */
const flags: [PhotoKind, keyof NonNullable<CheckInConfig['imageConfig']>][] = [
  ['Compliance', 'compliance'],
  ['Marketing', 'marketingActivity'],
  ['Branding', 'shopBranding'],
];

interface KindPhotos {
  /** For the branding: the photo from outside. */
  photo?: string;
  inside?: string;
  /** Set once the photos are uploaded. */
  documentId?: string;
}

const none: Record<PhotoKind, KindPhotos> = {Compliance: {}, Marketing: {}, Branding: {}};

/** The photos of the visit to an outlet. */
export function usePhotos(outletNo: string) {
  const [photosByKind, setPhotosByKind] = useState(none);
  const [missing, setMissing] = useState<Partial<Record<PhotoKind, boolean>>>({});

  const change = (kind: PhotoKind, next: KindPhotos) => setPhotosByKind(all => ({...all, [kind]: next}));
  const keep = (kind: PhotoKind, next: KindPhotos) => {
    change(kind, next);
    setMissing(marks => ({...marks, [kind]: false}));
  };

  return {
    photosByKind,
    missing,

    take: useSingleRun(async (kind: 'Compliance' | 'Marketing') => {
      track(EventConst.Trovik_MerchantDetails_CAPTURE_COMPLIANCE);
      const {path: photo} = await ImagePickerHandler();
      const documentId = photo && (await uploadPhoto(kind, outletNo, photo));
      if (documentId) keep(kind, {photo, documentId});
    }),
    takeInside: useSingleRun(async () => {
      const {path: inside} = await ImagePickerHandler();
      if (inside) setPhotosByKind(all => ({...all, Branding: {...all.Branding, inside}}));
    }),
    forgetInside: () => setPhotosByKind(all => ({...all, Branding: {...all.Branding, inside: undefined}})),
    /** Takes the second photo, and sends both. */
    takeOutside: useSingleRun(async () => {
      const {inside} = photosByKind.Branding;
      if (!inside) return onErrorHandler({message2: CommonConst.INSIDE_IMAGE_MESSAGE});
      const {path: photo} = await ImagePickerHandler();
      const documentId = photo && (await uploadBranding(outletNo, inside, photo));
      if (documentId) keep('Branding', {inside, photo, documentId});
    }),
    remove: useSingleRun(async (kind: PhotoKind) => {
      const {documentId} = photosByKind[kind];
      if (documentId && (await deletePhotos(documentId))) change(kind, {});
    }),

    /** Tells whether all required photos are there. If not, the first missing one is marked. */
    areComplete: () => {
      const demanded = store.getState().checkinConfigData?.imageConfig;
      const [first] =
        flags.find(([kind, flag]) => demanded?.[flag] === true && !photosByKind[kind].documentId) ?? [];
      if (first) setMissing(marks => ({...marks, [first]: true}));
      return first === undefined;
    },
  };
}
