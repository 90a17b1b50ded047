// The headers of the FSE services. Some names differ in upper and lower case from one service to another.
// The authentication and the profile have headers of their own, in their requests files.
import {type Headers, jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {generateRandomFeSessionId, randomKeyGenerator} from '@/shared/requests/random';
import {fseBasicAuthorization} from '@/trovik/core/requests/authorization';
import {exactPosition} from '@/trovik/core/requests/parallelRequests';
import {agentNumber, fetchNativeHeaders, getJwtToken} from '@/trovik/core/session';
import {CommonConst as text} from '@/trovik/texts/CommonConst';

const basics = {...jsonHeaders, channel: text.PAPP};

export const newFeSessionId = () => generateRandomFeSessionId(12);

export const sessionHeader = () => ({'x-access-token': getJwtToken()});

export const applicantHeaders = () => ({apptype: text.PRM_FSE, customerhandlenumber: agentNumber()});

/** For the calls that send the phone's details. */
export const deviceHeaders = (...own: Headers[]) =>
  mergeHeaders(basics, fetchNativeHeaders(), {contentid: randomKeyGenerator()}, sessionHeader(), ...own);

/** For reading the state of the registration. Throws if no position is known. */
export const stateHeaders = (own: Headers = {}) => deviceHeaders(applicantHeaders(), exactPosition(), own);

/** For the calls that open and close the application. Each passes its own `contentid`. */
export const serviceHeaders = async (own: Headers) =>
  mergeHeaders(
    basics,
    {Authorization: await fseBasicAuthorization(), fesessionid: newFeSessionId()},
    applicantHeaders(),
    sessionHeader(),
    own,
  );
