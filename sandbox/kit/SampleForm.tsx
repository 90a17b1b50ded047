// A form made of the kit alone, without a style of its own: /preview?root=kit
import {format} from 'date-fns/format';
import {useState} from 'react';
import {showAlert} from '@/device/alert';
import {showToast} from '@/device/toast';
import {Banner} from '@/shared/ui/Banner';
import {Button, ButtonRow} from '@/shared/ui/Button';
import {Choice} from '@/shared/ui/Choice';
import {DateField} from '@/shared/ui/DateField';
import {Detail} from '@/shared/ui/Detail';
import {Dialog} from '@/shared/ui/Dialog';
import {Field} from '@/shared/ui/Field';
import {FieldError} from '@/shared/ui/FieldError';
import {Link} from '@/shared/ui/Link';
import {Column} from '@/shared/ui/layout';
import {Root} from '@/shared/ui/Root';
import {Screen} from '@/shared/ui/Screen';
import {SelectField} from '@/shared/ui/SelectField';
import {Heading, Txt} from '@/shared/ui/Txt';
import {fieldForceSkin} from '@/trovik/core/look/fieldForceSkin';

/**
 * The order of these keys is the order of the rows in the confirming dialog. The tests find the
 * fields by these texts.
 */
const labels = {
  name: 'Account holder',
  born: 'Date of birth',
  mobileNo: 'Mobile number',
  code: 'Code from the text message',
  email: 'E-mail',
  address: 'Address',
  kind: 'Kind of account',
  branch: 'Branch',
  accountNo: 'Account number',
};
/**
 * Derived from the labels, so a new label at once counts as a required field in `lacks` and blocks
 * the dialog until the form has an input for it.
 */
type Name = keyof typeof labels;
type Values = Partial<Record<Name, string>>;

/**
 * The cast is needed because Object.keys is typed as a list of plain strings.
 */
const names = Object.keys(labels) as Name[];
/**
 * Label and value are the same text, so the state holds exactly what the user reads.
 */
const toOption = (label: string) => ({label, value: label});
const kinds = ['Savings', 'Current'].map(toOption);
/**
 * The index starts at 0, so the names run from "Branch 1" to "Branch 5000". Built once on loading,
 * not on each render.
 */
const branches = Array.from({length: 5000}, (_, index) => toOption(`Branch ${index + 1}`));
/**
 * Months count from 0, so this is 1 January.
 */
const EARLIEST = new Date(1950, 0, 1);

export const SampleForm = () => (
  <Root skin={fieldForceSkin}>
    <Form />
  </Root>
);

/**
 * Keeps all answers as texts in one record, where a missing key means not answered yet. Errors and
 * the dialog follow from that record and the flags below.
 */
function Form() {
  const [values, setValues] = useState<Values>({});
  const [agrees, setAgrees] = useState(false);
  // Set by the first press on Submit. Until then no error shows; afterwards the errors follow each
  // change.
  const [isChecked, setChecked] = useState(false);
  const [isAsking, setAsking] = useState(false);
  // Created by a function so that later renders keep the same date instead of making a new one.
  const [today] = useState(() => new Date());

  // Builds on the latest state, not on the rendered one, so two changes before the next render are
  // both kept.
  const change = (name: Name) => (value: string) => setValues(others => ({...others, [name]: value}));
  // An emptied field holds '' and counts as missing, just like one never touched. The e-mail is
  // never missing.
  const lacks = (name: Name) => name !== 'email' && !values[name];
  // What typed fields and pickers have in common. `error` is false, not a text, while there is
  // nothing to report.
  const basics = (name: Name) => ({
    label: labels[name],
    required: name !== 'email',
    error: isChecked && lacks(name) && `${labels[name]} is missing`,
  });
  // The fallback to '' keeps the input controlled, so that a reset empties it too.
  const typed = (name: Name) => ({...basics(name), value: values[name] ?? '', onChangeText: change(name)});

  // Works on the values of the current render. With the box ticked but one required field empty,
  // errors appear and the dialog stays shut.
  const submit = () => {
    setChecked(true);
    setAsking(agrees && !names.some(lacks));
  };
  // The checked flag has to go back as well, or the emptied form would at once show an error at
  // each required field.
  const reset = () => {
    setValues({});
    setAgrees(false);
    setChecked(false);
    setAsking(false);
  };
  // The reset also closes the dialog, as it clears `isAsking`.
  const save = () => {
    reset();
    showToast('Saved');
  };
  // Any answer other than "Yes" leaves the form as it is.
  const clear = async () => {
    if ((await showAlert('Clear the form?', ['No', 'Yes'])) === 'Yes') reset();
  };

  // The picked date is stored as day-month-year text, for example 29-02-2000. In the dialog an
  // e-mail never entered appears as "-".
  return (
    <Screen ground="card" footer={<Button title="Submit" onPress={submit} />}>
      <Heading size={18}>Settlement account</Heading>
      <Banner mood="warning">The name must be the one in the bank’s records.</Banner>
      <Detail label="Customer number" value="4711 0815" />
      <Field {...typed('name')} autoCapitalize="words" />
      <DateField
        {...basics('born')}
        text={values.born}
        earliest={EARLIEST}
        latest={today}
        onPick={date => change('born')(format(date, 'dd-MM-yyyy'))}
      />
      <Field {...typed('mobileNo')} keyboardType="number-pad" maxLength={10} />
      <Field
        {...typed('code')}
        keyboardType="number-pad"
        end={
          <Txt size={12} tone="muted">
            Resend in 59 seconds
          </Txt>
        }
      />
      <Field {...typed('email')} keyboardType="email-address" autoCapitalize="none" />
      <Field {...typed('address')} multiline />
      <SelectField {...basics('kind')} options={kinds} value={values.kind} onChange={change('kind')} />
      <SelectField
        {...basics('branch')}
        disabled={!values.kind}
        emptyText="No branch has that name"
        options={branches}
        value={values.branch}
        onChange={change('branch')}
        searchable
      />
      <Field {...typed('accountNo')} keyboardType="number-pad" noPaste />
      <Column gap={0}>
        <Choice label="These details are true" required checked={agrees} onPress={() => setAgrees(!agrees)} />
        <FieldError text={isChecked && !agrees && 'Tick the box to go on'} />
        <Link title="Clear the form" align="flex-start" onPress={clear} />
      </Column>
      {isAsking && (
        <Dialog
          title="Save this account?"
          onBack={() => setAsking(false)}
          buttons={
            <ButtonRow>
              <Button kind="outlined" title="Change" onPress={() => setAsking(false)} />
              <Button title="Save" onPress={save} />
            </ButtonRow>
          }
        >
          {names.map(name => (
            <Detail key={name} inline label={labels[name]} value={values[name] ?? '-'} />
          ))}
        </Dialog>
      )}
    </Screen>
  );
}
