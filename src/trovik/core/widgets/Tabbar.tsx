/*
 * Draws a row of equally wide tabs and reports the id of a pressed one; the owner keeps the
 * selection and passes it back in.
 */
import {StyleSheet} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '../look/colors';

interface Props<Id extends string | number> {
  tabdata: readonly {id: Id; title: string}[];
  /**
   * If no tab has this id, none is marked.
   */
  selected: Id;
  /**
   * Also called when the selected tab is pressed again.
   */
  select: (id: Id) => void;
}

/**
 * The ids serve as React keys, so they must be unique within `tabdata`. `Id` keeps their exact
 * type for `select`.
 */
export const Tabbar = <Id extends string | number>({tabdata, selected, select}: Props<Id>) => (
  <Row accessibilityRole="tablist" align="stretch">
    {tabdata.map(({id, title}) => (
      <Touch
        key={id}
        accessibilityRole="tab"
        aria-selected={id === selected}
        onPress={() => select(id)}
        style={[styles.tab, id === selected && styles.selected]}
      >
        <Txt color={id === selected ? COLORS.white : COLORS.black} align="center">
          {title}
        </Txt>
      </Touch>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    padding: 4,
    borderWidth: 1,
    borderRadius: RADIUS.control,
    borderColor: COLORS.color_D3D3D3,
    backgroundColor: COLORS.white,
  },
  selected: {backgroundColor: COLORS.activeTabColor, borderColor: COLORS.activeTabColor},
});
