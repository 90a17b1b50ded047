import {useCancellation} from '../dashboard/useCancellation';
import {ProgressLoader} from './ProgressLoader';
import {openGuideline, ShopPhotoFields} from './ShopPhotoFields';
import {ShopScreen} from './ShopScreen';
import {shopPhotoTexts} from './shopPhotoTexts';
import {openSummary} from './useShopAddress';
import {useShopDetails} from './useShopDetails';
import {FailedPopup, RetryPopup, SuccessPopup} from './VerdictPopups';

/** The shop's address and two photos, which the server checks while the agent waits. */
export function RetShopDetails() {
  const {form, photos, isRingShown, verdict, closeThen, proceed} = useShopDetails();
  const cancel = useCancellation();
  const {photoToApprove} = photos;
  return (
    <>
      <ShopScreen
        form={form}
        onProceed={proceed}
        preview={
          photoToApprove && {
            path: photoToApprove.path,
            onCapture: () => photos.take(photoToApprove.side),
            onSubmit: photos.accept,
          }
        }
      >
        <ShopPhotoFields photos={photos} />
      </ShopScreen>
      {isRingShown && <ProgressLoader />}
      {verdict?.status === 'SUCCESS' && (
        <SuccessPopup message={shopPhotoTexts.shopPhotoApproved} callback={closeThen(openSummary)} />
      )}
      {verdict?.status === 'FAILED' && (
        <RetryPopup
          remarks={verdict.remarks}
          helpCallback={closeThen(openGuideline)}
          retryCallback={closeThen(photos.clear)}
          dismissCallback={closeThen()}
        />
      )}
      {verdict?.status === 'CANCELLED' && (
        <FailedPopup message={shopPhotoTexts.cancelled} dismissCallback={closeThen(cancel)} />
      )}
    </>
  );
}
