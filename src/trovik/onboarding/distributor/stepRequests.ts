// Requests that several steps share.
import type {ConsentGroup, ConsentItem} from '@/trovik/onboarding/common/consents/consents';
import {
  fetchData,
  isAccepted,
  runQuietly,
  type ToldRequest,
} from '@/trovik/onboarding/common/service/runRequest';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {currentApplication, customerHeader} from './application';

/** Shows no popup after a failure. The step tells the user if the declarations are missing when they are needed. */
export async function getConsentData() {
  const {value} = await runQuietly<{consents?: ConsentGroup[]}>({
    endpoint: 'getConsentData',
    headers: customerHeader(),
  });
  return value?.consents ?? null;
}

export const saveConsent = (consents: ConsentItem[], own?: Pick<ToldRequest, 'noReplyText'>) =>
  isAccepted({
    endpoint: 'saveDiligenceConsent',
    body: {consents},
    encrypted: true,
    locates: true,
    ...own,
  });

type StaticLists = Partial<
  Record<'business' | 'language' | 'eduction' | 'payment' | 'turnover' | 'source_income', OptionRow[] | null>
>;

export async function getStaticData(signal?: AbortSignal): Promise<StaticLists | undefined> {
  const data = await fetchData<{staticData: StaticLists}>({endpoint: 'getstaticData', signal});
  return data && (data.staticData ?? {});
}

/** Files a document of the application in the document store. */
export function saveDocumentStore<Document extends {docType: string}>(document: Document) {
  const {appId, appType} = currentApplication();
  return isAccepted({
    endpoint: 'saveDocStore',
    body: {appId, appType, ...document},
    encrypted: true,
    locates: true,
  });
}

export const cancelApplication = () =>
  isAccepted({
    endpoint: 'cancelApplication',
    id: currentApplication().appId,
    headers: customerHeader(),
    encrypted: true,
    errorStatus: 'no reply',
  });
