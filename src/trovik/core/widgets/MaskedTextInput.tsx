import {useState} from 'react';
import {track} from '@/shared/track';
import {CustomTextInput, type CustomTextInputProps} from '@/shared/ui/CustomTextInput';
import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '../look/colors';

interface Props extends Omit<CustomTextInputProps, 'secureTextEntry'> {
  /** What is typed, as a screen reader names it. */
  secret: string;
  /** Logged when the eye is pressed. */
  eyeEvent: string;
}

/** A masked field with an eye that shows what was typed. */
export function MaskedTextInput({secret, eyeEvent, ...field}: Props) {
  const [hidden, setHidden] = useState(true);
  // What was typed can be hidden again, also once the field is locked.
  const isIdle = field.disabled && !field.text;
  const toggle = () => {
    setHidden(!hidden);
    track(eyeEvent);
  };
  return (
    <CustomTextInput
      {...field}
      secureTextEntry={hidden}
      // While it is shown, the keyboard takes it for a text, and would begin it with a capital letter.
      autoCapitalize="none"
      end={
        <IconButton label={`${hidden ? 'Show' : 'Hide'} ${secret}`} disabled={isIdle} onPress={toggle}>
          <Picture
            name={hidden ? 'visibility-off' : 'visibility'}
            size={25}
            color={isIdle ? COLORS.color_DADFE7 : COLORS.grey}
          />
        </IconButton>
      }
    />
  );
}
