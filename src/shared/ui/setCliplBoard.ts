import {hasText, setText} from '../../device/clipboard';

/** Puts a blank over what was copied elsewhere, so that it can't be pasted into a field. */
export async function setCliplBoard(): Promise<void> {
  if (await hasText().catch(() => false)) setText(' ');
}
