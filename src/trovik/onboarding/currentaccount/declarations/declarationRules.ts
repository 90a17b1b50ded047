// Which of the final consents an applicant is asked for, and which answers are enough.
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {type Answers, validateConsentData} from '../common/consents/answers';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {Cont} from '../common/tables/Cont';

interface ApplicantFlags {
  isSoleProp: boolean;
  isValidMerchant: boolean;
  isPpiMts: boolean;
  isFastagLinked: boolean;
}

export function consentsFor(group: readonly ConsentRecord[], flags: ApplicantFlags): ConsentRecord[] {
  const isAsked: Partial<Record<string, boolean>> = {
    [Cont.PPI_MTS_ConsentType]: flags.isPpiMts,
    [Cont.CURRENT_SETTLEMENT_AC]: flags.isValidMerchant,
    [Cont.FASTAG_LINKED_CONSENT]: flags.isFastagLinked,
    [Cont.individual_DORI]: !flags.isSoleProp,
    [Cont.soleProp_DORI]: flags.isSoleProp,
    [Cont.ENTER_KYB_DETAILS]: flags.isSoleProp,
    // The profile step has asked for these.
    [Cont.Mer_close_Consent_Type]: false,
    [Cont.Wallet_ConsentType]: false,
    [Cont.SBA_ConsentType]: false,
  };
  return group.filter(({consentId}) => isAsked[consentId] ?? true);
}

const aeps: string[] = [Cont.AEPS_ENABLEMENT, Cont.AEPS_DISABLEMENT];

/** Changing one AEPS box unticks the other. */
export function withOneAeps(before: Answers, after: Answers): Answers {
  const changed = aeps.findIndex(id => after.checked[id] !== before.checked[id]);
  if (changed < 0) return after;
  const [own, other] = [aeps[changed], aeps[1 - changed]];
  return {...after, checked: {...before.checked, [other]: false, [own]: after.checked[own]}};
}

const isAEPSConsentValid = (list: ConsentRecord[], {checked}: Answers) =>
  !aeps.every(id => list.some(({consentId}) => consentId === id)) ||
  aeps.filter(id => checked[id]).length === 1;

/** The message if the answers aren't enough, otherwise undefined. The message itself may be empty. */
export function answersError(list: ConsentRecord[], answers: Answers): string | undefined {
  // Unlike the earlier steps, this one must not pass without consents: the account would open without declarations.
  if (!list.some(({buttonType}) => buttonType === Cont.Checkbox || buttonType === Cont.Radio)) {
    return Cont.CONSENT_ERR_MSG;
  }
  if (!isAEPSConsentValid(list, answers)) {
    return errorPrismicValue(Cont.tncPageError, Cont.AEPS_ENABLEMENT_DISABLEMENT);
  }
  const missing = validateConsentData(list, answers);
  if (missing !== undefined) return missing;
  if (answers.radioSelect[Cont.PPI_MTS_ConsentType] !== false) return undefined;
  return (
    list.find(({consentId}) => consentId === Cont.PPI_MTS_ConsentType)?.consentError || Cont.CONSENT_ERR_MSG
  );
}
