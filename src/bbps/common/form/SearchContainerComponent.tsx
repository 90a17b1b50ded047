import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {Image, StyleSheet} from 'react-native';
import {settings} from '@/settings';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {PickerField} from '@/shared/ui/PickerField';
import type {OptionListRoute} from '../routeTypes';
import type {Form} from './createForm';
import {optionsOf} from './FieldDescriptor';
import type {FormField} from './formState';

interface Props {
  form: Form;
  field: FormField;
  mspBillerId?: string;
}

/** A dropdown. Its options are on a screen of their own, which it opens by itself when it appears without a choice. */
export function SearchContainerComponent({form, field, mspBillerId}: Props) {
  const navigation = useNavigation<NavigationProp<OptionListRoute>>();
  const life = useLifetime();

  const openList = () =>
    navigation.navigate('SearchListViewComponent', {
      dropdownData: field,
      onGoBack: position => form.updateDropdownSelection(field.key, position),
      mspData: mspBillerId ? optionsOf(field).filter(({code}) => String(code) === mspBillerId) : undefined,
    });

  useOnFirstShow(async () => {
    if (field.selectedValue || optionsOf(field).length < 2) return;
    if ((await form.rules.mayOpenList()) && !life.aborted && navigation.isFocused()) openList();
  });

  return (
    <PickerField
      label={field.label}
      text={form.rules.choiceText(String(field.selectedValue?.value ?? ''))}
      icon={
        <Image source={{uri: settings.pages.dropdownIconUrl}} resizeMode="contain" style={styles.arrow} />
      }
      onPress={openList}
    />
  );
}

const styles = StyleSheet.create({arrow: {width: 18, height: 12}});
