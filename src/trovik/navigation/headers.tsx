// The headers of the screens, one for each kind that the route table can name.

import {type ComponentType, use} from 'react';
import {StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {Route} from '@/trovik/core/navigation/routeTypes';
import {Logo} from '@/trovik/core/widgets/Logo';
import {BackButton} from './BackButton';
import {Bar, Title} from './Bar';
import {KpiHeader} from './KpiHeader';
import {OpenDrawer} from './OpenDrawer';

interface HeaderProps {
  title: string;
  goBack: () => void;
}

const withArrow =
  (bar?: ViewStyle, text?: TextStyle, color?: string): ComponentType<HeaderProps> =>
  ({title, goBack}) => (
    <Bar left={<BackButton onPress={goBack} color={color} />} style={bar}>
      <Title style={text}>{title}</Title>
    </Bar>
  );

const styles = StyleSheet.create({
  tall: {minHeight: 84},
  dark: {backgroundColor: '#4D4D4D'},
  small: {fontSize: 16, lineHeight: 22, color: COLORS.white},
});

export const headers: Record<Route['header'], ComponentType<HeaderProps>> = {
  feature: withArrow(),
  large: withArrow(styles.tall),
  scanner: withArrow(styles.dark, styles.small, COLORS.white),
  titleOnly: ({title}) => (
    <Bar>
      <Title>{title}</Title>
    </Bar>
  ),
  // A function, so that its code is loaded only when it is rendered.
  kpi: props => <KpiHeader {...props} />,
  menu: () => (
    <Bar left={<MenuButton />}>
      <Logo height={28} />
    </Bar>
  ),
  none: () => null,
};

function MenuButton() {
  const openDrawer = use(OpenDrawer);
  return (
    <IconButton label="Menu" onPress={openDrawer}>
      <Picture name="menu" />
    </IconButton>
  );
}
