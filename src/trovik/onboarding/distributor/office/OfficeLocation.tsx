/*
 * Draws the office step of a distributor's onboarding: the text fields, the place, the photos with
 * their upload, and the proceed button in the footer. It keeps no state itself, since
 * `useOfficeLocation` supplies the form, the photo lists and the handlers. The text fields and the
 * place block get the same form object, so both work on the one set of values that is saved on
 * proceeding.
 */
import {Divider} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {PlaceDetails} from '@/trovik/onboarding/common/address/PlaceDetails';
import {PhotoCriteria} from '@/trovik/onboarding/common/documents/PhotoCriteria';
import {PhotoStrip} from '@/trovik/onboarding/common/documents/PhotoStrip';
import {UploadRow} from '@/trovik/onboarding/common/documents/UploadRow';
import {FormFields} from '@/trovik/onboarding/common/form/FormField';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {officeFields} from './officeForm';
import {useOfficeLocation} from './useOfficeLocation';

export function OfficeLocation({route}: ScreenProps<'DistributorOfficeLocation'>) {
  // `document` is spread into the upload row, and its `isUploaded` also decides in `proceed`
  // whether the office may be saved.
  const {form, photos, document, takePhoto, proceed} = useOfficeLocation(route.params);
  return (
    <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <FormFields form={form} fields={officeFields} />
      <PlaceDetails form={form} pin="pincode" />
      <Divider />
      <PhotoStrip
        label={text.UPLOAD_OFFICE_PHOTOS}
        required
        photos={photos.photosOf('office')}
        onTake={takePhoto}
        onRemove={path => photos.remove('office', path)}
      />
      <UploadRow {...document} onUpload={photos.upload} />
      <Divider />
      <PhotoCriteria title={text.GUIDELINE_OFFICE_PHOTO} />
    </Screen>
  );
}
