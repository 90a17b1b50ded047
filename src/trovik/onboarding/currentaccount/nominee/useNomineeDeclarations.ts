/*
 * Keeps the answers to the declarations, checks them and saves them. Call passes before save,
 * because save checks nothing itself. Both put their failure among the consent answers, and a
 * success clears it.
 */
import {hasConsents, validateConsentData} from '../common/consents/answers';
import {useConsentAnswers} from '../common/consents/useConsentAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {applicant} from '../common/service/applicant';
import {Cont} from '../common/tables/Cont';
import {saveDeclarations, saveNoNominee} from './nomineeRequests';
import {isNominationSaved} from './savedNominations';

/** The answer "No": the declarations for opening without a nominee. */
export function useNomineeDeclarations() {
  const consents = useConsentAnswers(useConsentGroup(Cont.nomineeScreen));
  const {list, answers, setFailure} = consents;

  return {
    consents,

    /** If the server has sent no declaration, the nomination can't be declined. */
    passes(): boolean {
      const isDeclared = hasConsents(list) && !validateConsentData(list, answers);
      setFailure(isDeclared ? undefined : {message: Cont.NOMINEE_CONSENT_ERR_MSG});
      return isDeclared;
    },

    // A nominee is removed only after the declarations were saved, only if one may be stored at
    // the bank, and not once stay is aborted.
    async save(stay: AbortSignal): Promise<boolean> {
      let failed = await saveDeclarations(list, answers);
      if (!failed && !stay.aborted && isNominationSaved(applicant().appId)) failed = await saveNoNominee();
      setFailure(failed);
      return !failed;
    },
  };
}
