import {useState} from 'react';
import {getJwtToken} from '@/trovik/core/session';

/**
 * What a page of the bank is given of the agent's session: a cookie with its first request, and scripts that set a
 * page value to the token. `WebPage` runs those on the page's own host only.
 */
export function useSessionPage() {
  // Kept as it was: other headers would load the page anew.
  const [token = ''] = useState(getJwtToken);
  const [headers] = useState({Cookie: `token="${token}"; cookie2=mekotuvir`});
  // The pages want quotation marks within the value.
  const quoted = JSON.stringify(`'${token}'`);
  return {
    headers,
    setToken: (...names: string[]) => names.map(name => `window.${name} = ${quoted};`).join(' '),
  };
}
