import {Pressable, StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';

interface Props<Id extends string | number> {
  tabdata: readonly {id: Id; title: string}[];
  selected: Id;
  select: (id: Id) => void;
}

export const Tabbar = <Id extends string | number>({tabdata, selected, select}: Props<Id>) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {tabdata.map(({id, title}) => (
      <Pressable
        key={id}
        accessibilityRole="tab"
        accessibilityState={{selected: id === selected}}
        onPress={() => select(id)}
        style={[styles.tab, id === selected && styles.selected]}
      >
        <Text style={[styles.title, id === selected && styles.selectedTitle]}>{title}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 8, padding: 8, backgroundColor: COLORS.white},
  tab: {
    flex: 1,
    minHeight: 44,
    padding: 8,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.color_D3D3D3,
    backgroundColor: COLORS.white,
  },
  selected: {backgroundColor: COLORS.activeTabColor, borderColor: COLORS.activeTabColor},
  title: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, textAlign: 'center', color: COLORS.black},
  selectedTitle: {color: COLORS.white},
});
