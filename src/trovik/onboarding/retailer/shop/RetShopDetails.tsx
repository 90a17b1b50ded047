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
  const {form, photos, isRingShown, verdict, closing, proceed} = useShopDetails();
  const cancel = useCancellation();
  const {held} = photos;
  return (
    <>
      <ShopScreen
        form={form}
        onProceed={proceed}
        preview={held && {path: held.path, onCapture: () => photos.take(held.side), onSubmit: photos.accept}}
      >
        <ShopPhotoFields photos={photos} />
      </ShopScreen>
      {isRingShown && <ProgressLoader />}
      {verdict?.status === 'SUCCESS' && (
        <SuccessPopup message={shopPhotoTexts.shopPhotoApproved} callback={closing(openSummary)} />
      )}
      {verdict?.status === 'FAILED' && (
        <RetryPopup
          remarks={verdict.remarks}
          helpCallback={closing(openGuideline)}
          retryCallback={closing(photos.clear)}
          dismissCallback={closing()}
        />
      )}
      {verdict?.status === 'CANCELLED' && (
        <FailedPopup message={shopPhotoTexts.cancelled} dismissCallback={closing(cancel)} />
      )}
    </>
  );
}
