// Which fields of a form are active, so rendered, checked and sent, and how a choice in a dropdown changes that.
import {type DropdownOption, type FieldDescriptor, FieldType, optionsOf, wholeOf} from './FieldDescriptor';
import type {FormRules} from './FormRules';

export interface FormField extends FieldDescriptor {
  /** The app's own id, as the bank's ids may repeat or be missing. */
  key: number;
  label: string;
  /** Set for a dropdown while the fields that depend on its choice are missing. */
  load?: {criteria: string; hasFailed?: boolean};
}

export interface FormState {
  /** All known fields, in display order. */
  fields: FormField[];
  /** The keys of the active fields. */
  activeKeys: number[];
  /** The choices so far, level by level. */
  dropdownFilters: {level: number; code: DropdownOption['code']}[];
  /** The position of the chosen bill, if there are several. */
  index: number;
}

export const activeFields = ({fields, activeKeys}: FormState) =>
  fields.filter(field => activeKeys.includes(field.key));

export const withChange = (state: FormState, key: number, change: Partial<FormField>): FormState => ({
  ...state,
  fields: state.fields.map(field => (field.key === key ? {...field, ...change} : field)),
});

const orderOf = ({dispOrder}: FieldDescriptor) => Number(dispOrder) || 0;

/** Activates the fields down to the first dropdown without a choice. `changed` is the dropdown whose choice is new. */
export function setVisibleFieldList(state: FormState, rules: FormRules, changed?: FormField): FormState {
  const fields = [...state.fields].sort((one, other) => orderOf(one) - orderOf(other));
  const changedAt = fields.findIndex(field => field.key === changed?.key);
  const activeKeys: number[] = [];
  let dependencies: string[] | undefined;

  for (const [position, {errorMessageValue: _, ...field}] of fields.entries()) {
    fields[position] = field;
    if (dependencies && !dependencies.includes(String(field.fieldId))) continue;
    activeKeys.push(field.key);
    if (field.type !== FieldType.dropDown) continue;

    const hasLostChoice = changed && position > changedAt && rules.losesChoice(field, changed);
    const choice = hasLostChoice ? undefined : field.selectedValue;
    if (!choice) {
      fields[position] = {...field, selectedValue: undefined, load: undefined};
      const options = optionsOf(field);
      if (options.length === 1) return withChoice({...state, fields, activeKeys}, rules, field, options[0]);
      break;
    }
    if (choice.dependencies) dependencies = String(choice.dependencies).split(/\s*,\s*/);
  }
  return {...state, fields, activeKeys};
}

/** Sets a dropdown's choice. If it loads further fields, the rest of the form stays as it is until they have come. */
export function withChoice(
  state: FormState,
  rules: FormRules,
  dropdown: FormField,
  selectedValue: DropdownOption,
): FormState {
  if (!dropdown.cta?.trim()) {
    return setVisibleFieldList(withChange(state, dropdown.key, {selectedValue}), rules, dropdown);
  }
  const level = wholeOf(dropdown.level);
  const above = state.dropdownFilters.filter(filter => filter.level < level);
  const dropdownFilters = [...above, {level, code: selectedValue.code}];
  const criteria = dropdownFilters.map(filter => filter.code).join('-');
  return withChange({...state, dropdownFilters}, dropdown.key, {selectedValue, load: {criteria}});
}

/** Adds the loaded fields. They replace all fields beyond the dropdown's level, and those without a level. */
export function withDependents(
  state: FormState,
  rules: FormRules,
  dropdown: FormField,
  loaded: FormField[],
): FormState {
  const kept = withChange(state, dropdown.key, {load: undefined}).fields.filter(
    field => field.key === dropdown.key || wholeOf(field.level) <= wholeOf(dropdown.level),
  );
  return setVisibleFieldList({...state, fields: [...kept, ...loaded]}, rules, dropdown);
}
