import {recordsIn} from '@/shared/asSent';
import {track} from '@/shared/track';
import {apiCall} from '../common/service/apiCall';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

interface Feature {
  featureText: string;
  infoText?: string;
}

export interface Features {
  headlines: Feature[];
  /** If missing, the card of benefits is left out. */
  benefits?: Feature[];
  documents: Feature[];
  businessDocuments: Feature[];
}

/** What the service says about the product, or the code of the failure. */
export async function getFeatures(): Promise<{features?: Features; code?: string}> {
  const reply = await apiCall<{featurePageGroup?: Partial<Record<string, Feature[]>>}>({
    method: 'GET',
    path: URL.FEATURE_PRISMIC_VALUE,
    start: FCont.CA_FEATURE_PRISMIC_VALUE_START,
  });
  const group = reply.data?.featurePageGroup;
  if (reply.end !== 'accepted' || !group) return {code: reply.end === 'lost' ? Err.FE_204 : Err.FE_203};

  track(FCont.CA_FEATURE_PRISMIC_VALUE_END);
  return {
    features: {
      headlines: recordsIn(group[Cont.featureHeading]),
      benefits: group[Cont.benefitPage] && recordsIn(group[Cont.benefitPage]),
      documents: recordsIn(group[Cont.docDetails]),
      businessDocuments: recordsIn(group[Cont.busiDocDetails]),
    },
  };
}
