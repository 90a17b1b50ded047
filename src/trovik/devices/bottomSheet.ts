// The global bottom sheet, as the device screens use it.
import type {ReactElement} from 'react';
import {dispatch} from '../core/state/store';

export function showSheet(content: ReactElement): void {
  dispatch.showCustomBottomSheetContent(content);
  dispatch.showCustomBottomSheet(true);
}

export function closeSheet(): void {
  dispatch.showCustomBottomSheet(false);
  dispatch.showCustomBottomSheetContent(null);
}
