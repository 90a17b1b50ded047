import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {RadioButton} from 'react-native-paper';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {Picture} from '../../assets/pictures';
import {MER_DEV_ENV, MER_QA_ENV, MER_UAT_ENV} from '../../core/environment';
import {COLORS} from '../../core/look/colors';
import {trovikEnivronmentDropdownValues} from '../../core/requests/endpoints';
import {dispatch, useAppState} from '../../core/state/store';

const merchantEnvironments = [
  {label: 'QA', value: MER_QA_ENV},
  {label: 'DEV', value: MER_DEV_ENV},
  {label: 'UAT', value: MER_UAT_ENV},
];

/** Test builds choose here which test services they talk to. */
export const EnvironmentPickers = () => (
  <>
    <TestEnvironmentPicker />
    <MerchantEnvironmentPicker />
  </>
);

function TestEnvironmentPicker() {
  const environment = useAppState('getEnvType');
  const [isOpen, setOpen] = useState(false);
  const selected = trovikEnivronmentDropdownValues.find(({value}) => value === environment);
  return (
    <View style={styles.row}>
      <Caption />
      <Pressable accessibilityRole="button" onPress={() => setOpen(true)} style={styles.choice}>
        <Text style={styles.text}>{selected?.label}</Text>
        <Picture name="downArrow" size={18} />
      </Pressable>
      {isOpen && (
        <ModalFrame onBack={() => setOpen(false)}>
          <View style={styles.dialog}>
            {trovikEnivronmentDropdownValues.map(({label, value}) => (
              <Pressable
                key={value}
                accessibilityRole="button"
                onPress={() => {
                  dispatch.getEnvType(value);
                  setOpen(false);
                }}
                style={styles.option}
              >
                <Text style={[styles.text, value === environment && styles.selected]}>{label}</Text>
              </Pressable>
            ))}
          </View>
        </ModalFrame>
      )}
    </View>
  );
}

function MerchantEnvironmentPicker() {
  const environment = useAppState('getRadioType');
  return (
    <View style={styles.row}>
      <Caption />
      {merchantEnvironments.map(({label, value}) => (
        <View key={value} style={styles.choice}>
          <RadioButton.Android
            value={value}
            accessibilityLabel={label}
            color={COLORS.color_075EE8}
            status={value === environment ? 'checked' : 'unchecked'}
            onPress={() => dispatch.getRadioType(value)}
          />
          <Text style={[styles.text, value === environment && styles.selected]}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

const Caption = () => <Text style={styles.text}>Select Environemnt: </Text>;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  choice: {flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 4},
  text: {fontSize: 14, color: COLORS.grey},
  selected: {color: COLORS.color_075EE8},
  dialog: {marginHorizontal: 48, paddingVertical: 8, borderRadius: 10, backgroundColor: COLORS.white},
  option: {minHeight: 48, paddingHorizontal: 24, justifyContent: 'center'},
});
