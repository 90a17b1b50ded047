import {jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {basicAuthorization} from '@/trovik/core/requests/authorization';
import {listOf} from '@/trovik/core/requests/replies';
import {agentNumber} from '@/trovik/core/session';
import type {FseProfile} from '@/trovik/core/state/areas/promotion';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {sessionHeader} from '../service/fseHeaders';
import {getFseOnbApiUrl} from '../service/getFseOnbApiUrl';
import {initiateFseApi} from '../service/initiateFseApi';

export interface Language {
  language: string;
  languageId: string;
}

export async function fetchLanguages(): Promise<Language[] | null> {
  const reply = await initiateFseApi<{language?: Language[] | null}>({
    url: getFseOnbApiUrl('FSE_STATIC_DATA'),
    headers: async () =>
      mergeHeaders(
        {'Content-Type': MessageConst.CONTENT_TYPE_VALUE, Authorization: await basicAuthorization()},
        sessionHeader(),
      ),
  });
  const languages = reply?.data?.language;
  return languages ? listOf(languages) : null;
}

/** This service gets neither a token nor credentials. */
export async function fetchProfile(): Promise<FseProfile | undefined> {
  const url = getFseOnbApiUrl('FSE_PROFILE_DATA') + agentNumber();
  return (await initiateFseApi<FseProfile>({url, headers: () => jsonHeaders}))?.data;
}
