import {useState} from 'react';
import {getJwtToken} from '@/trovik/core/session';

/**
 * Passes the agent's session to a page of the bank: by a cookie with the first request, and by scripts that set
 * variables to the token. `WebPage` runs these only on the page's own host.
 */
export function useSessionPage() {
  // Read only once: if the headers changed, the page would load again.
  const [token = ''] = useState(getJwtToken);
  const [headers] = useState({Cookie: `token="${token}"; cookie2=mekotuvir`});
  // The pages expect quotation marks inside the value.
  const quoted = JSON.stringify(`'${token}'`);
  return {
    headers,
    setToken: (...names: string[]) => names.map(name => `window.${name} = ${quoted};`).join(' '),
  };
}
