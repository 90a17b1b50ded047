// Keeps the state of a form. Screen, builder and fields read it here, and change it only by these functions.

import {asText, recordsIn} from '@/shared/asSent';
import {createCell} from '@/shared/cell';
import {outcomeOf} from '../requests/outcome';
import type {Status} from '../shell/useStatus';
import {createPayload, type FormPayload} from './createPayload';
import {type FieldDescriptor, FieldType, isShown, isTextField, optionsOf} from './FieldDescriptor';
import type {FormRules} from './FormRules';
import {typedText, withPreset} from './fieldText';
import {
  activeFields,
  type FormField,
  type FormState,
  setVisibleFieldList,
  withChange,
  withChoice,
  withDependents,
} from './formState';
import {validateFieldData} from './validateFieldData';

export interface FormSetup {
  rules: FormRules;
  status: Pick<Status, 'underLoader' | 'showError'>;
  fieldList?: FieldDescriptor[];
  /** The bill that is chosen at first. */
  index?: number;
  /** A part of the path of dependent fields. */
  version?: string;
}

export type Form = ReturnType<typeof createForm>;

/** `life` is that of the form's screen: fields that arrive after its end are dropped. */
export function createForm(
  {rules, status, fieldList, index = 0, version = '1'}: FormSetup,
  life?: AbortSignal,
) {
  let lastKey = 0;
  const toFields = (descriptors?: FieldDescriptor[]): FormField[] =>
    recordsIn(descriptors).map(field => ({
      ...withPreset(field, rules),
      // The bank may send a number, which a field can't take.
      label: asText(field.label),
      // A choice from the screen before is one of the option records, and stays. What the bank sends here isn't one.
      selectedValue: optionsOf(field).find(option => option === field.selectedValue),
      key: ++lastKey,
    }));

  const state = createCell(
    setVisibleFieldList({fields: toFields(fieldList), activeKeys: [], dropdownFilters: [], index}, rules),
  );
  const find = (key: number) => state.get().fields.find(field => field.key === key);
  const change = (key: number, members: Partial<FormField>) =>
    state.update(withChange(state.get(), key, members));

  const requested = new WeakSet<object>();

  function requestDependents() {
    for (const {key, cta, load} of state.get().fields) {
      if (!load || load.hasFailed || requested.has(load)) continue;
      requested.add(load);
      void loadDependents(key, `${cta}${version}/${load.criteria}`, load);
    }
  }

  function moveTo(next: FormState) {
    state.update(next);
    requestDependents();
  }

  async function loadDependents(key: number, path: string, load: NonNullable<FormField['load']>) {
    const {data, message} = outcomeOf(await status.underLoader(rules.fetchDropdownFields(path)));
    const dropdown = find(key);
    // Meanwhile the form or the dropdown has gone, or the user has chosen another option.
    if (life?.aborted || dropdown?.load !== load) return;
    const isActive = state.get().activeKeys.includes(key);
    if (data && isActive) return moveTo(withDependents(state.get(), rules, dropdown, toFields(data.fields)));
    change(key, {load: {...load, hasFailed: true}});
    if (message && isActive) status.showError(message);
  }

  function repeatLoad({key, load}: FormField) {
    if (load?.hasFailed) moveTo(withChange(state.get(), key, {load: {criteria: load.criteria}}));
  }

  /** Checks a text field, and shows what is wrong with it. Returns whether it is valid. */
  function check(key: number): boolean {
    const field = find(key);
    const errorMessageValue = field && validateFieldData(field);
    if (errorMessageValue !== undefined) change(key, {errorMessageValue});
    return errorMessageValue === undefined;
  }

  function passes(field: FormField): boolean {
    if (!isShown(field)) return true;
    if (field.type === FieldType.dropDown) return !!field.selectedValue;
    return !isTextField(field) || check(field.key);
  }

  return {
    rules,
    state,
    check,

    /** Call it once the form is shown: a dropdown's only option is chosen already, and may need further fields. */
    start: requestDependents,

    /** Changes or removes fields, and adds others. */
    edit(changed: (fields: FormField[]) => FormField[], added: FieldDescriptor[] = []) {
      const fields = [...changed(state.get().fields), ...toFields(added)];
      moveTo(setVisibleFieldList({...state.get(), fields}, rules));
    },

    updateDropdownSelection(key: number, position: number) {
      const dropdown = find(key);
      const option = dropdown && optionsOf(dropdown)[position];
      if (!option) return;
      if (option === dropdown.selectedValue) repeatLoad(dropdown);
      else moveTo(withChoice(state.get(), rules, dropdown, option));
    },

    updateTextFieldValue(field: FormField, text: string) {
      change(field.key, {value: typedText(field, text), isTyped: true, errorMessageValue: undefined});
    },

    chooseBill: (chosen: number) => state.update({index: chosen}),

    /**
     * Returns the payload of a valid form. While dependent fields are missing there is none, as the shown ones belong
     * to another choice; if they failed to load, they are requested again.
     */
    submit(): FormPayload | undefined {
      const fields = activeFields(state.get());
      const unloaded = fields.find(field => field.load);
      if (unloaded) {
        repeatLoad(unloaded);
        return undefined;
      }
      return fields.every(passes) ? createPayload(state.get(), rules) : undefined;
    },
  };
}
