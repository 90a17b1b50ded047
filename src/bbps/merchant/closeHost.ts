import {showToast} from '../../device/toast';
import {finishActivity} from '../../host/RNUtils';

export function closeHost(): void {
  try {
    finishActivity();
  } catch (reason) {
    showToast(String(reason));
  }
}
