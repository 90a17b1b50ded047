import {type ComponentProps, useState} from 'react';
import {track} from '@/shared/track';
import {IconButton} from '@/shared/ui/Touch';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '../look/colors';
import {CustomTextInput} from './CustomTextInput';

interface Props extends Omit<ComponentProps<typeof CustomTextInput>, 'secureTextEntry'> {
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
      // While it is shown, the keyboard takes it for an ordinary text, to be corrected and learnt.
      autoCapitalize="none"
      autoCorrect={false}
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
