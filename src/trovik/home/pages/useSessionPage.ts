import {useState} from 'react';
import {getJwtToken} from '@/trovik/core/session';

/**
 * Passes the agent's session to a page of the bank: in a cookie with the first request, and in scripts that store the
 * token in variables of the page. `WebPage` runs these scripts only on the page's own host.
 */
export function useSessionPage() {
  // Read only once: if the headers changed, the page would load again.
  const [token = ''] = useState(getJwtToken);
  const [headers] = useState({Cookie: `token="${token}"; cookie2=mekotuvir`});
  // The pages expect the value itself to contain quotation marks.
  const quoted = JSON.stringify(`'${token}'`);
  return {
    headers,
    setToken: (...names: string[]) => names.map(name => `window.${name} = ${quoted};`).join(' '),
  };
}
