import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {CommonConst} from '../../texts/CommonConst';
import {profileStyles} from './profileStyles';

/** What the retailer may do for customers; folded up at first. */
export function UsecaseRightsCard({usecaseRightsData}: {usecaseRightsData: string[]}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={profileStyles.card}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <Text style={profileStyles.strong}>{CommonConst.USE_CASE_RIGHTS}</Text>
        <Picture name="chevron" size={scaled(20)} style={!isOpen && styles.turned} />
      </Pressable>
      {isOpen && (
        <View style={styles.chips}>
          {usecaseRightsData.map(right => (
            <Text key={right} style={[profileStyles.text, styles.chip]}>
              {right}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32},
  turned: {transform: [{rotate: '180deg'}]},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: scaled(8), marginTop: scaled(10)},
  chip: {
    paddingHorizontal: scaled(10),
    paddingVertical: scaled(5),
    borderWidth: 1,
    borderRadius: scaled(14),
    borderColor: COLORS.color_D0D5D9,
  },
});
