import type {EncryptedPayload} from '@/host/kestrova';

/** The form text in which an encrypted payload travels. */
export const formText = ({data, key}: EncryptedPayload) =>
  `data=${encodeURIComponent(data)}&key=${encodeURIComponent(key)}`;
