import {Divider} from '../../../../shared/ui/layout';
import {Screen} from '../../../../shared/ui/Screen';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {PlaceDetails} from '../../common/address/PlaceDetails';
import {PhotoCriteria} from '../../common/documents/PhotoCriteria';
import {PhotoStrip} from '../../common/documents/PhotoStrip';
import {UploadRow} from '../../common/documents/UploadRow';
import {FormFields} from '../../common/form/FormField';
import {AppButton} from '../../common/widgets/AppButton';
import {officeFields} from './officeForm';
import {useOfficeLocation} from './useOfficeLocation';

export function OfficeLocation({route}: ScreenProps<'DistributorOfficeLocation'>) {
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
