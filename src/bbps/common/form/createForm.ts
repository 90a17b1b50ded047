// The one owner of a form's records. Screen, builder and fields read them here, and change them only through it.

import {recordsIn} from '@/shared/asSent';
import {createCell} from '../Cell';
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
  /** Part of the path of dependent fields. */
  version?: string;
}

export type Form = ReturnType<typeof createForm>;

/** What is still being loaded when the `life` of its screen ends is dropped. */
export function createForm(
  {rules, status, fieldList, index = 0, version = '1'}: FormSetup,
  life?: AbortSignal,
) {
  let lastKey = 0;
  const adopt = (descriptors?: FieldDescriptor[]): FormField[] =>
    recordsIn(descriptors).map(field => ({
      ...withPreset(field, rules),
      // The choice of a former screen is one of the options themselves; a record that the bank sends for one isn't.
      selectedValue: optionsOf(field).find(option => option === field.selectedValue),
      key: ++lastKey,
    }));

  const state = createCell(
    setVisibleFieldList({fields: adopt(fieldList), activeKeys: [], dropdownFilters: [], index}, rules),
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
    // The form or the dropdown has gone meanwhile, or has another choice.
    if (life?.aborted || dropdown?.load !== load) return;
    const isInPlay = state.get().activeKeys.includes(key);
    if (data && isInPlay) return moveTo(withDependents(state.get(), rules, dropdown, adopt(data.fields)));
    change(key, {load: {...load, hasFailed: true}});
    if (message && isInPlay) status.showError(message);
  }

  function repeatLoad({key, load}: FormField) {
    if (load?.hasFailed) moveTo(withChange(state.get(), key, {load: {criteria: load.criteria}}));
  }

  /** Shows what is wrong with a text field, and tells whether it passes. */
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

    /** Once the form is shown: a dropdown with a single option has been chosen already. */
    start: requestDependents,

    /** Changes or removes fields, and adds others. */
    edit(changed: (fields: FormField[]) => FormField[], added: FieldDescriptor[] = []) {
      const fields = [...changed(state.get().fields), ...adopt(added)];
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

    /** The payload of a valid form. While a load is missing, the fields on show are another choice's: there is none. */
    submit(): FormPayload | undefined {
      const fields = activeFields(state.get());
      const unloaded = fields.find(field => field.load);
      if (unloaded) return void repeatLoad(unloaded);
      return fields.every(passes) ? createPayload(state.get(), rules) : undefined;
    },
  };
}
