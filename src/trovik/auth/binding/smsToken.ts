import {generateUUID} from '@/host/kestrova';
import {getRegisterSimToken} from '@/host/SimBinding';
import type {SimBindingConfig} from '@/trovik/core/state/areas/signUp';

const ATTEMPTS = 3;

const isStrong = (token?: string): token is string =>
  !!token && token.length > 34 && /\d/.test(token) && /[a-z]/i.test(token) && /[^a-z\d]/i.test(token);

/** Makes the text of the SMS that proves the SIM card. Returns nothing if the host makes no strong token. */
export async function SMSTokenGenerate({configuration}: SimBindingConfig): Promise<string | undefined> {
  const {sms_text_prefix = '', sms_prefix = ''} = configuration ?? {};
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    const uuid = await generateUUID();
    if (!uuid) return undefined;
    const token = await getRegisterSimToken(sms_text_prefix + uuid);
    if (isStrong(token)) return sms_prefix + token.replaceAll('\n', '');
  }
  return undefined;
}
