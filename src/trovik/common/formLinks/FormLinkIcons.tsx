import {StyleSheet, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {scaled} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {viewMoreIcon} from '@/trovik/core/look/icons';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {FormIcon} from '@/trovik/core/state/areas/home';
import {RemotePicture} from '@/trovik/core/widgets/RemotePicture';

interface Props {
  formIconList?: FormIcon[];
  /** With borders, for a white background. */
  bordered?: boolean;
}

/** The bank's web forms, two in a row. Each opens inside the app. */
export const FormLinkIcons = ({formIconList = [], bordered = false}: Props) => (
  <View style={styles.grid}>
    {formIconList.map(({iconURL, name, link}, position) => (
      <Card
        // biome-ignore lint/suspicious/noArrayIndexKey: the bank may list a form twice
        key={position}
        row
        gap={8}
        label={name}
        onPress={() => openRoute('CustomWebView', {formlink: link})}
        style={[styles.cell, bordered && styles.bordered]}
      >
        <RemotePicture address={iconURL} size={ICON} />
        <Txt size={11} weight="medium" numberOfLines={3} fill>
          {name}
        </Txt>
        {viewMoreIcon(COLORS.color_075EE8, 20, 20)}
      </Card>
    ))}
  </View>
);

const ICON = scaled(25);

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12},
  cell: {width: '48.5%', minHeight: scaled(60), padding: 8},
  bordered: {borderWidth: 1, borderColor: COLORS.color_EAEAEA},
});
