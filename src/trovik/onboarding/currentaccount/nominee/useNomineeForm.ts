import {useRef, useState} from 'react';
import {useAppState} from '@/trovik/core/state/store';
import {useForm} from '@/trovik/onboarding/common/form/form';
import {fullNameOf} from '../common/details/fullNameOf';
import {isMinor} from '../common/isMinor';
import type {Perform} from '../common/steps/useStep';
import type {Failure} from '../common/widgets/ErrorLines';
import {lookUpPlace, saveGuardian, saveNominee, withdrawDeclarations} from './nomineeRequests';
import {
  initialVal,
  minorNomVal,
  type Nomination,
  nominationChecks,
  type Person,
  PIN_LENGTH,
  PLACES,
  relationValueNom,
} from './nomineeRules';

/**
 * What an adult nominee empties. The guardian's name and birth date stay, in case the nominee was made an adult by
 * mistake; relation and address must be given again.
 */
const noGuardian = {
  gaurdianRelation: '',
  gaurdianAdd: '',
  gaurdianPin: '',
  gaurdianState: '',
  gaurdianCity: '',
};

export type NomineeForm = ReturnType<typeof useNomineeForm>;

/** The answer "Yes": a nominee, and a guardian if the nominee is a minor. */
export function useNomineeForm(perform: Perform) {
  const kyc = useAppState('caBiometricKUA') ?? {};
  const customerName = fullNameOf({...kyc, middleName: kyc.middleName || undefined});
  const form = useForm(initialVal);
  const [relations, setRelations] = useState<string[]>([]);
  /** The pin codes for which the bank has found no place. */
  const [unknownPins, setUnknownPins] = useState<Partial<Record<Person, string>>>({});
  const [failure, setFailure] = useState<Failure>();
  /** From the first press on, every change runs the checks again. */
  const isSubmitted = useRef(false);

  const check = () => form.passesAll(nominationChecks(form.values(), customerName));

  function edit(fields: Partial<Nomination>) {
    form.fill(fields);
    if (isSubmitted.current) check();
  }

  const people = (): Person[] => (isMinor(form.values().nomineeDob) ? ['nominee', 'guardian'] : ['nominee']);
  const isPinUnknown = (person: Person) => form.values()[PLACES[person].pin] === unknownPins[person];
  /** True if the look-up got no answer. */
  const lacksPlace = (person: Person) =>
    !form.values()[PLACES[person].city] && !form.values()[PLACES[person].state];

  async function lookUp(person: Person, stay: AbortSignal): Promise<Failure | undefined> {
    const {pin, city, state} = PLACES[person];
    let asked = '';
    let failed: Failure | undefined;
    // Another pin code may be typed before the loader covers the field. Then it is looked up too.
    while (form.values()[pin] !== asked && form.values()[pin].length === PIN_LENGTH && !stay.aborted) {
      asked = form.values()[pin];
      const {place, failure: lost} = await lookUpPlace(asked);
      form.fill({[city]: place?.city ?? '', [state]: place?.state ?? ''});
      const unknown = place || lost ? undefined : asked;
      setUnknownPins(pins => ({...pins, [person]: unknown}));
      failed = lost;
    }
    return failed;
  }

  async function lookUpAll(persons: Person[], stay: AbortSignal): Promise<Failure | undefined> {
    let failed: Failure | undefined;
    for (const person of persons) failed = (await lookUp(person, stay)) ?? failed;
    return failed;
  }

  async function saveAll(stay: AbortSignal): Promise<Failure | undefined> {
    const values = form.values();
    let failed = await withdrawDeclarations();
    if (!failed && !stay.aborted) failed = await saveNominee(values);
    if (!failed && isMinor(values.nomineeDob) && !stay.aborted) failed = await saveGuardian(values);
    return failed;
  }

  return {
    form,
    relations,
    unknownPins,
    failure,
    edit,

    editBirthDate(nomineeDob: string) {
      const offered = isMinor(nomineeDob) ? minorNomVal : relationValueNom;
      const {nomineeRelation} = form.values();
      setRelations(offered);
      edit({
        nomineeDob,
        nomineeRelation: offered.includes(nomineeRelation) ? nomineeRelation : '',
        ...(!isMinor(nomineeDob) && noGuardian),
      });
    },

    editPin(person: Person, pin: string) {
      const {pin: field, city, state} = PLACES[person];
      edit({[field]: pin, [city]: '', [state]: ''});
      if (pin.length === PIN_LENGTH) void perform(async stay => void setFailure(await lookUp(person, stay)));
    },

    clear() {
      isSubmitted.current = false;
      form.edit(initialVal);
      setFailure(shown => shown && {message: shown.message});
    },

    passes(): boolean {
      isSubmitted.current = true;
      return check() && !people().some(isPinUnknown);
    },

    async save(stay: AbortSignal): Promise<boolean> {
      const withoutPlace = people().filter(lacksPlace);
      setFailure(undefined);
      // A city that is found only now must be seen before it is saved, so the next press saves.
      const failed = await (withoutPlace.length > 0 ? lookUpAll(withoutPlace, stay) : saveAll(stay));
      setFailure(failed);
      return !failed && withoutPlace.length === 0;
    },
  };
}
