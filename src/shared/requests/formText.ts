import type {EncryptedPayload} from '@/host/kestrova';

/** The form text in which an encrypted payload is sent. */
export const formText = ({data, key}: EncryptedPayload) =>
  `data=${encodeURIComponent(data)}&key=${encodeURIComponent(key)}`;
