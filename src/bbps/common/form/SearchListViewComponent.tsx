import {StyleSheet} from 'react-native';
import type {StackScreenProps} from '@/shared/navigation/routeTable';
import {type Option, OptionList} from '@/shared/ui/OptionList';
import {Screen} from '@/shared/ui/Screen';
import {scaleSize} from '@/shared/ui/scaling';
import type {OptionListParams, OptionListRoute} from '../routeTypes';
import {optionsOf} from './FieldDescriptor';

type Props = Pick<StackScreenProps<OptionListRoute, 'SearchListViewComponent'>, 'route'> & {
  navigation: {goBack(): void};
};

/** Sorts by character codes, like the bank's own lists: capital letters come first. */
const byLabel = (one: Option<number>, other: Option<number>) =>
  one.label < other.label ? -1 : Number(one.label > other.label);

/** `value` is the option's position in the dropdown, as two billers may have the same name. */
function entriesOf({dropdownData, mspData}: OptionListParams): Option<number>[] {
  const options = optionsOf(dropdownData);
  const entries = options.map(({value, iconUrl}, position) => ({
    value: position,
    label: String(value ?? ''),
    image: iconUrl,
  }));
  return mspData?.length
    ? entries.filter(({value}) => mspData.includes(options[value]))
    : entries.sort(byLabel);
}

const rowHeight = ({image}: Option<number>) => scaleSize(image ? 100 : 60);

/** The options of a dropdown, with a search. */
export function SearchListViewComponent({route: {params}, navigation}: Props) {
  const itemClicked = ({value: position}: Option<number>) => {
    params.onGoBack(position);
    navigation.goBack();
  };
  return (
    <Screen fixed contentStyle={styles.page}>
      <OptionList
        options={entriesOf(params)}
        marks="none"
        searchable={params.mspData?.length ? 'locked' : true}
        rowHeight={rowHeight}
        onSelect={itemClicked}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({page: {gap: 0, paddingHorizontal: 0, paddingTop: 8, paddingBottom: 0}});
