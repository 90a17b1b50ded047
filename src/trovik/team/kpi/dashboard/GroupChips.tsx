/*
 * Draws a heading and a sideways scrolling line of tabs, one for each group, and reports the
 * pressed one to the parent, which holds the choice.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {Heading} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {RoundTab} from '../../RoundTab';

/**
 * A group's text is its title, its key and what `onChoose` receives, so the groups must differ
 * from each other. While `chosen` is undefined or not in the list, no tab is selected.
 */
interface Props {
  groups: string[];
  chosen?: string;
  onChoose: (group: string) => void;
}

export const GroupChips = ({groups, chosen, onChoose}: Props) => (
  <View style={styles.section}>
    <Heading style={styles.heading}>{CommonConst.HIERARCHY_TEXT}</Heading>
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {groups.map(group => (
        <RoundTab key={group} title={group} isSelected={group === chosen} onPress={() => onChoose(group)} />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  section: {marginTop: 12, borderTopWidth: 8, borderColor: COLORS.color_F2F3F7},
  heading: {paddingHorizontal: GUTTER, paddingTop: 12},
  chips: {gap: 8, paddingHorizontal: GUTTER},
});
