import {useState} from 'react';
import type {ProfileAnswers} from '@/trovik/core/state/areas/currentAccountDetails';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {type Check, useForm} from '@/trovik/onboarding/common/form/form';
import {keepAnswers} from '../common/consents/savedAnswers';
import {generalFailure} from '../common/details/generalFailure';
import type {StepFoot} from '../common/details/useStepFoot';
import type {RequestEvents} from '../common/service/apiCall';
import {Cont} from '../common/tables/Cont';
import {getCustomerDetailsDropDownValues, type ProfileLists, saveCustomerDetails} from './profileRequests';

const validateNameInput = (text: string) => /^[a-z\s]*$/i.test(text);
const isTooShort = (name: string) => name.replace(/\s/g, '').length < Cont.min_length;

const listChecks: Check<ProfileAnswers>[] = [
  ['educationalLevel', values => !values.educationalLevel, Cont.ENTER_VALID_DETAILS],
  ['maritalStatus', values => !values.maritalStatus, Cont.ENTER_VALID_DETAILS],
];
const nameCheck: Check<ProfileAnswers> = [
  'fatherName',
  values => isTooShort(values.fatherName),
  Cont.fatherNameValidation,
];

/** The events of the two requests, and the codes to show if they fail. */
interface SaveOptions {
  details?: RequestEvents;
  consents: RequestEvents;
  detailsCode?: string;
  consentsCode?: string;
}

export type ProfileForm = ReturnType<typeof useProfileForm>;

/** What the profile step and its edit have in common. */
export function useProfileForm(foot: StepFoot, saved?: ProfileAnswers) {
  const kyc = useAppState('caBiometricKUA') ?? {};
  const pan = useAppState('caBiometricPAN') ?? {};
  const panFatherName = pan.fatherName === 'NA' ? undefined : pan.fatherName;
  const form = useForm(saved ?? {fatherName: panFatherName ?? '', educationalLevel: '', maritalStatus: ''});
  const [lists, setLists] = useState<ProfileLists>({educationalLevels: [], maritalStatus: []});

  return {
    kyc,
    pan,
    panFatherName,
    form,
    lists,
    foot,
    isIncomplete: ![pan.dob, kyc.gender, kyc.pinCode, kyc.state, kyc.city].every(Boolean),

    /** True if the one reply with the lists was lost. Then nothing can be chosen. */
    lacksLists: Object.values(lists).every(list => list.length === 0),

    async loadLists(): Promise<boolean> {
      const loaded = await getCustomerDetailsDropDownValues();
      if (loaded) setLists(loaded);
      return !!loaded;
    },

    handleFathersNameChange(fatherName: string) {
      if (!validateNameInput(fatherName)) return;
      form.correct({fatherName});
      if (isTooShort(fatherName)) form.failToo('fatherName', Cont.fatherNameValidation);
    },

    validateData(): boolean {
      const isFilled = form.passesAll(panFatherName ? listChecks : [nameCheck, ...listChecks]);
      return foot.consents.passes() && isFilled;
    },

    /**
     * Saves the answers, then the consents, for a customer whom the bank has accepted. Returns whether both are saved.
     */
    async saveAnswers(customerId: string, stay: AbortSignal, options: SaveOptions): Promise<boolean> {
      const answers = form.values();
      const {reply, isSaved} = await saveCustomerDetails(customerId, answers, options.details);
      if (!isSaved) foot.showRefusal(reply, generalFailure(options.detailsCode));
      if (!isSaved || stay.aborted) return false;
      dispatch.basicsDetailsSaved({saveCustomerDetailsReduxBody: answers});
      if (!(await foot.saveConsents(stay, options.consents, options.consentsCode))) return false;
      keepAnswers('profile', foot.consents.answers);
      return true;
    },
  };
}
