// The global bottom sheet. It stays open when the screen that opened it closes, but most failures of a request close it.
import type {ReactElement} from 'react';
import {dispatch} from '../state/store';

export function showSheet(content: ReactElement): void {
  dispatch.showCustomBottomSheetContent(content);
  dispatch.showCustomBottomSheet(true);
}

export function closeSheet(): void {
  dispatch.showCustomBottomSheet(false);
  dispatch.showCustomBottomSheetContent(null);
}
