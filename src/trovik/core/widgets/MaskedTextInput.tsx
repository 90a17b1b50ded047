import {type ComponentProps, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {track} from '../../../shared/track';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../look/colors';
import {CustomTextInput} from './CustomTextInput';

interface Props extends Omit<ComponentProps<typeof CustomTextInput>, 'secureTextEntry'> {
  /** What is typed, as a screen reader names it. */
  secret: string;
  /** Logged when the eye is pressed. */
  eyeEvent: string;
}

/** A masked field with an eye that shows what was typed. */
export function MaskedTextInput({secret, eyeEvent, style, ...field}: Props) {
  const [hidden, setHidden] = useState(true);
  return (
    <View>
      <CustomTextInput
        {...field}
        secureTextEntry={hidden}
        // While it is shown, the keyboard takes it for an ordinary text, to be corrected and learnt.
        autoCapitalize="none"
        autoCorrect={false}
        style={[style, styles.field]}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${hidden ? 'Show' : 'Hide'} ${secret}`}
        onPress={() => {
          setHidden(!hidden);
          track(eyeEvent);
        }}
        style={styles.eye}
      >
        <Picture name={hidden ? 'visibility-off' : 'visibility'} size={25} color={COLORS.grey} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {paddingRight: 48},
  eye: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    width: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
