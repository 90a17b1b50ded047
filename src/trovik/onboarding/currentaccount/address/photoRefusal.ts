import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';

const errorIds: Partial<Record<string, string>> = {
  [Err.E_SHP_ERR_011]: Cont.shopNameIsNotFetched,
  [Err.E_SHP_ERR_012]: Cont.ifShopLivelinessImage1,
  [Err.E_SHP_ERR_013]: Cont.ifShopLivelinessImage2,
  [Err.E_SHP_ERR_014]: Cont.ifShopTypeIsNotPermanent,
  [Err.E_SHP_ERR_015]: Cont.ifInterImageNobMatch,
  [Err.E_SHP_ERR_016]: Cont.ifShopIsNotVisibleOrDetected,
  [Err.E_SHP_ERR_017]: Cont.ShopkeeperNotDetected,
  [Err.E_SHP_ERR_022]: Cont.ifImage1NeedsToBeShopFront,
  [Err.E_SHP_ERR_023]: Cont.ifImage2NeedsToBeShopInside,
  [Err.E_SHP_ERR_024]: Cont.image2IsShopInsideUploage,
  [Err.E_SHP_ERR_025]: Cont.ShopNameNotVisible,
  [Err.E_SHP_ERR_026]: Cont.ShopNameNotVisible,
  [Err.E_SHP_ERR_030]: Cont.NOB_REJECTION,
  [Err.E_SHP_ERR_031]: Cont.shopNameMismatch,
  [Err.E_SHP_ERR_032]: Cont.nOBMismatch,
  [Err.E_SHP_ERR_033]: Cont.shopClosed,
};

/** The message that says why the shop's photos were refused, for the reply's code. */
export const photoRefusal = (code?: string | number): string =>
  errorPrismicValue(Cont.corrAddressDetailError, errorIds[String(code)] ?? Cont.TECHNICAL_ERROR);
