import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {COLORS} from '../core/look/colors';
import {MyButtonPaper} from '../core/widgets/MyButtonPaper';

/** The step's button at the foot of the screen. */
export const MainButton = (props: Omit<ComponentProps<typeof MyButtonPaper>, 'style'>) => (
  <MyButtonPaper {...props} style={!props.disabled && styles.enabled} />
);

const styles = StyleSheet.create({enabled: {backgroundColor: COLORS.black}});
