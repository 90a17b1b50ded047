import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {EventConst} from '@/trovik/texts/EventConst';
import type {ScanPurpose} from './scanner/scanPurpose';

/** Opens the scanner for a single device. `press` is the event of the button that was pressed. */
export function openScanner(press: string, purpose: ScanPurpose): void {
  track(press);
  openRoute('barcodescanningwrapper', purpose);
  track(EventConst.TVK_VIEW_DM_BAR_CODE_SCANNING_SCREEN);
}
