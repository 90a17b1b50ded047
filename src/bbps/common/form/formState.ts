// Which fields of a form are in play, and what a choice in a dropdown does to them.
import {type DropdownOption, type FieldDescriptor, FieldType, optionsOf, wholeOf} from './FieldDescriptor';
import type {FormRules} from './FormRules';

export interface FormField extends FieldDescriptor {
  /** The bank's ids may repeat or be missing. */
  key: number;
  /** Of a dropdown: the fields that depend on its choice haven't come. */
  load?: {criteria: string; hasFailed?: boolean};
}

export interface FormState {
  /** All that are known, in display order. */
  fields: FormField[];
  /** Of the fields in play: they are checked and sent. */
  activeKeys: number[];
  /** The choices so far, level by level. */
  dropdownFilters: {level: number; code: DropdownOption['code']}[];
  /** The chosen one of several bills. */
  index: number;
}

export const activeFields = ({fields, activeKeys}: FormState) =>
  fields.filter(field => activeKeys.includes(field.key));

export const withChange = (state: FormState, key: number, change: Partial<FormField>): FormState => ({
  ...state,
  fields: state.fields.map(field => (field.key === key ? {...field, ...change} : field)),
});

const orderOf = ({dispOrder}: FieldDescriptor) => Number(dispOrder) || 0;

/** The form opens down to the first dropdown without a choice. `changed` is the one that has just got its own. */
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

    const isForgotten = changed && position > changedAt && rules.forgets(field, changed);
    const choice = isForgotten ? undefined : field.selectedValue;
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

/** A dropdown that loads fields leaves the rest of the form as it is until they have come. */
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

/** The loaded fields take the place of all beyond the dropdown's level, and of those without a level. */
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
