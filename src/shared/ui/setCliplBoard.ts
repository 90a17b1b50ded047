import {getText, setText} from '@/device/clipboard';

const BLANK = ' ';

/** Replaces what was copied elsewhere by a blank, so that it can't be pasted into a field. */
export async function setCliplBoard(): Promise<void> {
  const copied = await getText().catch(() => '');
  // Written only if needed: Android shows an overlay for each write, and fields call this at every key press.
  if (copied !== '' && copied !== BLANK) setText(BLANK);
}
