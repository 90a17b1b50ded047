/*
 * Gives the shared button the fixed look of the add-device action, so that callers choose no more
 * than its title and what a press does.
 */
import {StyleSheet} from 'react-native';
import {Button, type ButtonProps} from '@/shared/ui/Button';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';

export const AddDeviceButton = (button: Pick<ButtonProps, 'title' | 'onPress'>) => (
  <Button
    {...button}
    small
    color={COLORS.color_blue}
    icon={<Picture name="addDevice" />}
    endIcon={<Picture name="arrowRight" color={COLORS.white} />}
    labelStyle={styles.label}
  />
);

/**
 * The label takes the width that the icons leave.
 */
const styles = StyleSheet.create({label: {flex: 1, fontSize: 16, lineHeight: 22}});
