/*
 * Holds the business profile while it is filled in: its values, the lists on offer, the consents
 * and the messages in the footer. A caller loads the lists, then calls `validateData`, and only if
 * that passes `saveBusinessDetails`, which checks nothing itself. All incomes are kept apart from
 * those on offer, because each new turnover narrows the full list afresh. A saved profile goes to
 * the store, and `useLaterEdit` brings what an edit stores there back into this form.
 */
import {useState} from 'react';
import type {BusinessDetailsRecord} from '@/trovik/core/state/areas/currentAccountDetails';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {fromSaved, useForm} from '@/trovik/onboarding/common/form/form';
import {calculateAge} from '../common/calculateAge';
import {noAnswers} from '../common/consents/answers';
import {keepAnswers, useSavedAnswers} from '../common/consents/savedAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {failureFromContent} from '../common/content/failureFromContent';
import {useLaterEdit} from '../common/details/useLaterEdit';
import {useStepFoot} from '../common/details/useStepFoot';
import type {RequestEvents} from '../common/service/apiCall';
import {Cont} from '../common/tables/Cont';
import {getBusinessProfileValues, saveBusinessProfile, toLists} from './businessRequests';
import {
  type BusinessValues,
  blankBusiness,
  businessChecks,
  incomesWithin,
  LISTS,
  shopNameValidation,
  toProfile,
} from './businessRules';

/** What differs between the step and its edit. */
export interface BusinessRules {
  firmNameLength: number;
  firmNameError: string;
  saveEvent?: string;
  /**
   * The edit sets none, and its refusals are then shown without a code.
   */
  saveCode?: string;
  consentEvents: RequestEvents;
  consentsCode?: string;
}

export type BusinessForm = ReturnType<typeof useBusinessForm>;

/** An edit begins with what the step has `saved`. */
export function useBusinessForm(rules: BusinessRules, saved?: BusinessDetailsRecord | null) {
  const kyc = useAppState('caBiometricKUA');
  // Read once, when the screen opens. A later change of the account type in the store doesn't
  // alter which checks apply here.
  const [isSoleProp] = useState(useAppState('caOnbType') === Cont.soleProp);
  const form = useForm(fromSaved<BusinessValues>(blankBusiness, saved ?? {}));
  // Until the bank has answered, only the saved natures are on offer, and the other lists are
  // empty.
  const [lists, setLists] = useState(() => toLists({natureOfBusiness: saved?.natureOfBusinessList}));
  const [allIncomes, setAllIncomes] = useState<string[]>([]);

  const savedAnswers = useSavedAnswers('business');
  const foot = useStepFoot(useConsentGroup(Cont.BusinessScreen), saved ? savedAnswers : noAnswers);
  useLaterEdit(useAppState('businessDetails'), edited => {
    form.edit(fromSaved<BusinessValues>(blankBusiness, edited));
    // The form has just taken over the edited turnover, so the incomes on offer must be cut to
    // match it.
    setLists(shown => ({...shown, annualIncome: incomesWithin(edited.annualTurnover, allIncomes)}));
    foot.consents.change(savedAnswers);
  });

  // `incomes` is handed in because, right after a load, `allIncomes` in this closure is still the
  // value from before it.
  function changeTurnover(annualTurnover: string, incomes: string[]) {
    // This has to be read before the form takes the new turnover, or nothing would ever seem
    // changed.
    const isChanged = annualTurnover !== form.values().annualTurnover;
    form.correct({annualTurnover});
    // The old income may lie above the new limit.
    form.fill({annualIncome: ''});
    if (isChanged) setLists(shown => ({...shown, annualIncome: incomesWithin(annualTurnover, incomes)}));
  }

  return {
    kyc,
    form,
    foot,
    lists,
    isSoleProp,
    firmNameLength: rules.firmNameLength,

    /** True if the one reply with the lists was lost. Then nothing can be chosen. */
    lacksLists: !!kyc && LISTS.every(name => name === 'natureOfBusiness' || lists[name].length === 0),

    /** The given natures of business, or else those on offer already, replace the bank's general list. */
    async loadLists(given?: string[]): Promise<void> {
      const natures = given ?? lists.natureOfBusiness;
      const loaded = await getBusinessProfileValues();
      const isYoung = !!kyc && calculateAge(kyc.dateOfBirth) < Cont.age_40;
      setAllIncomes(loaded.annualIncome);
      setLists({
        ...loaded,
        natureOfBusiness: natures.length > 0 ? natures : loaded.natureOfBusiness,
        occupation: loaded.occupation.filter(each => !isYoung || each !== Cont.retired),
      });
      // A single turnover is chosen for the customer, since its field is then read-only. The
      // comparison protects a saved profile: choosing the same turnover again would empty its
      // income. This has to follow `setLists`, which would otherwise put the full list of incomes
      // back.
      const [turnover, ...others] = loaded.annualTurnover;
      if (turnover && others.length === 0 && turnover !== form.values().annualTurnover)
        changeTurnover(turnover, loaded.annualIncome);
    },

    chooseTurnover: (turnover: string) => changeTurnover(turnover, allIncomes),

    validateData(): boolean {
      // A sole proprietor's firm name isn't typed but comes from the documents, so it isn't
      // checked.
      const isFilled = form.passesAll(
        isSoleProp
          ? businessChecks
          : [['firmName', shopNameValidation, rules.firmNameError], ...businessChecks],
      );
      // The consents are asked first, so that their errors show together with those of the form.
      // The other way round, an incomplete form would hide them.
      return foot.consents.passes() && isFilled;
    },

    /** Saves the profile, then the consents. Returns whether both are saved. */
    async saveBusinessDetails(stay: AbortSignal): Promise<boolean> {
      foot.hideRequestError();
      // Taken once before the wait, so that the store gets exactly what was sent, whatever is
      // typed meanwhile.
      const profile = toProfile(form.values());
      const {reply, isSaved} = await saveBusinessProfile(profile, rules.saveEvent);
      if (stay.aborted) return false;
      if (!isSaved) {
        foot.showRefusal(
          reply,
          failureFromContent(Cont.businessDetailsError, Cont.SOMETHINGWENTWRONG, rules.saveCode),
        );
        return false;
      }
      // Stored before the consents are tried, because the bank has the profile by now. If the
      // consents fail, the next press sends both again.
      dispatch.businessDetailsSaved({...profile, natureOfBusinessList: lists.natureOfBusiness});
      if (!(await foot.saveConsents(stay, rules.consentEvents, rules.consentsCode))) return false;
      keepAnswers('business', foot.consents.answers);
      return true;
    },
  };
}
