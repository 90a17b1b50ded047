import {useState} from 'react';
import {track} from '@/shared/track';
import {CustomTextInput, type CustomTextInputProps} from '@/shared/ui/CustomTextInput';
import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '../look/colors';

interface Props extends Omit<CustomTextInputProps, 'secureTextEntry'> {
  /** The word for what is typed. Screen readers say it with the eye, as in "Show password". */
  secret: string;
  /** Logged when the eye is pressed. */
  eyeEvent: string;
}

/** A masked field with an eye that shows what was typed. */
export function MaskedTextInput({secret, eyeEvent, ...field}: Props) {
  const [hidden, setHidden] = useState(true);
  // A locked field that has a text keeps its eye, so that the text can be hidden again.
  const isIdle = field.disabled && !field.text;
  const toggle = () => {
    setHidden(!hidden);
    track(eyeEvent);
  };
  return (
    <CustomTextInput
      {...field}
      secureTextEntry={hidden}
      // Otherwise the keyboard would begin with a capital letter while the text is visible.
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
