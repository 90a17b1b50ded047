import {hasConsents, validateConsentData} from '../consents/answers';
import {saveConsents} from '../consents/saveConsents';
import {useConsentAnswers} from '../consents/useConsentAnswers';
import {useConsentGroup} from '../consents/useConsentGroup';
import {toldFailure} from '../content/toldFailure';
import {applicant} from '../service/applicant';
import {Cont} from '../tables/Cont';
import {Err} from '../tables/Err';
import {FCont} from '../tables/FCont';
import type {Failure} from '../widgets/ErrorLines';
import {saveNoNominee} from './nomineeRequests';
import {isNominationSaved} from './savedNominations';

const events = {
  start: FCont.CA_NOMINEE_DETAILS_SAVE_NOMINEE_CONSENT_START,
  success: FCont.CA_NOMINEE_DETAILS_SAVE_NOMINEE_CONSENT_END,
};

/** The answer "No": the declarations for opening without a nominee. */
export function useNomineeDeclarations() {
  const consents = useConsentAnswers(useConsentGroup(Cont.nomineeScreen));
  const {list, answers} = consents;

  function show(failure?: Failure) {
    consents.setCode(failure?.code);
    consents.setError(failure?.message);
  }

  return {
    consents,
    hideFailure: () => show(),

    /** Without any declaration to give, the nomination can't be declined. */
    passes(): boolean {
      const isDeclared = hasConsents(list) && !validateConsentData(list, answers);
      show(isDeclared ? undefined : {message: Cont.NOMINEE_CONSENT_ERR_MSG});
      return isDeclared;
    },

    async save(stay: AbortSignal): Promise<boolean> {
      if ((await saveConsents(list, answers, events)) !== 'saved') {
        show(toldFailure(Cont.nomineeDetailsError, Cont.SOMETHINGWENTWRONG, Err.FE_143));
        return false;
      }
      const failed =
        !stay.aborted && isNominationSaved(applicant().appId) ? await saveNoNominee() : undefined;
      show(failed);
      return !failed;
    },
  };
}
