import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

/** For `usePhotoDocument`: one photo from inside the shop, and one from outside. */
export const shopPhotos = {
  lists: {
    inside: {fewest: 1, most: 1, tooMany: text.YOU_CAN_ADD_ONLY_TWO_INSIDE_IMAGE},
    outside: {fewest: 1, most: 1, tooMany: text.YOU_CAN_ADD_ONLY_TWO_OUTSIDE_IMAGE},
  },
  tooFew: text.PLEASE_UPLOAD_ATLEAST_1_PIC,
};

export type Side = keyof typeof shopPhotos.lists;
