/*
 * Renders the form for the nominee and, for a minor, the same kind of fields for a guardian.
 * Values are read from the form, while changes go back through the nominee object's edit
 * functions. State and city can't be typed: they are shown from the form below the pin code.
 */
import {useValue} from '@/trovik/onboarding/common/form/form';
import {BirthDateField, ListField, TextField} from '../common/details/fields';
import {ShortDetails} from '../common/details/ShortDetails';
import {isMinor} from '../common/isMinor';
import {Cont} from '../common/tables/Cont';
import {ErrorLines} from '../common/widgets/ErrorLines';
import {type Nomination, type Person, PIN_LENGTH, PLACES, relationValue} from './nomineeRules';
import type {NomineeForm} from './useNomineeForm';

/**
 * Connects a field to one entry of the form. The nominee's birth date and both pin codes go
 * without it, because their changes need handlers of their own.
 */
const bind = ({form, edit}: NomineeForm, name: keyof Nomination) => ({
  form,
  name,
  onChange: (text: string) => edit({[name]: text}),
});

export function NomineeFields({nominee}: {nominee: NomineeForm}) {
  const {form, failure} = nominee;
  // nominationChecks asks the same isMinor, so the guardian's fields are checked just when they
  // are shown.
  const needsGuardian = isMinor(useValue(form, 'nomineeDob'));
  return (
    <>
      <TextField {...bind(nominee, 'name')} label={Cont.NOMINEE_NAME} maxLength={50} />
      <BirthDateField
        form={form}
        name="nomineeDob"
        label={Cont.DOB_NOMINEE}
        onChange={nominee.editBirthDate}
      />
      <ListField
        {...bind(nominee, 'nomineeRelation')}
        label={Cont.NOMINEE_RELATION}
        blank={Cont.RELATION_L}
        choices={nominee.relations}
      />
      <AddressFields nominee={nominee} person="nominee" label={Cont.NOMINEE_ADD} />
      {needsGuardian && (
        <>
          <TextField {...bind(nominee, 'gaurdianName')} label={Cont.GUARDIAN_NAME} maxLength={50} />
          <ListField
            {...bind(nominee, 'gaurdianRelation')}
            label={Cont.GUARDIAN_RELATION}
            blank={Cont.RELATION_L}
            choices={relationValue}
          />
          <BirthDateField {...bind(nominee, 'gaurdianDob')} label={Cont.DOB_GUARDIAN} />
          <AddressFields nominee={nominee} person="guardian" label={Cont.GUARDIAN_ADD} />
        </>
      )}
      {failure && <ErrorLines {...failure} align="center" />}
    </>
  );
}

function AddressFields({nominee, person, label}: {nominee: NomineeForm; person: Person; label: string}) {
  const {form} = nominee;
  const {address, pin, state, city} = PLACES[person];
  // Compares the text now in the field with the pin code noted as unknown. If that is 999999, the
  // error shows while the field holds 999999 and goes with the next change.
  const isPinUnknown = useValue(form, pin) === nominee.unknownPins[person];
  return (
    <>
      <TextField {...bind(nominee, address)} label={label} maxLength={50} />
      <TextField
        form={form}
        name={pin}
        label={Cont.PIN_CODE}
        keyboardType="phone-pad"
        maxLength={PIN_LENGTH}
        error={isPinUnknown ? Cont.PIN_INVALID : undefined}
        onChange={text => nominee.editPin(person, text)}
      />
      <ShortDetails details={{[Cont.STATE]: useValue(form, state), [Cont.CITY]: useValue(form, city)}} />
    </>
  );
}
