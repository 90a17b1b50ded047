import {getText, setText} from '@/device/clipboard';

const BLANK = ' ';

/** Puts a blank over what was copied elsewhere, so that it can't be pasted into a field. */
export async function setCliplBoard(): Promise<void> {
  const held = await getText().catch(() => '');
  // Android shows an overlay for each write, and fields come here with every key.
  if (held !== '' && held !== BLANK) setText(BLANK);
}
