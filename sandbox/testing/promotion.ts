// For tests of an agent's promotion.

import {fetchNativeHeaders} from '@/trovik/core/session';
import {callsOf} from './hostCalls';

/** As whom the requests name the agent: as a promoter (PRM), or as one who becomes an FSE (PRM_FSE). */
export const apptype = () => fetchNativeHeaders()?.apptype;

export const openedPages = () => callsOf('kestrova.openTrovikWebView').map(([page]) => page);
