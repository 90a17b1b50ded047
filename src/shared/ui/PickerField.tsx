import Calendar from 'lucide-react-native/icons/calendar';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import {type ReactElement, use, useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {dismissKeyboard} from './dismissKeyboard';
import {FieldError} from './FieldError';
import {type FieldBasics, FieldFrame, hintOf, locked, useFieldLook, useRestingLabel} from './FieldFrame';
import {GuideFields} from './Scroll';
import {useSkin} from './skin';
import {Touch} from './Touch';
import {Txt} from './Txt';

interface Props extends FieldBasics {
  label: string;
  /** What has been picked. */
  text?: string;
  /** At the right end: one of the kit's, or a picture of the app's own. */
  icon?: 'list' | 'calendar' | ReactElement;
  onPress: () => void;
}

/** A field that is pressed, not typed in. The caller decides what it opens. To a screen reader, `text` is its value. */
export function PickerField({
  text,
  placeholder,
  icon = 'list',
  look: ownLook,
  style,
  onPress,
  ...frame
}: Props) {
  const {colors} = useSkin();
  const look = useFieldLook(ownLook);
  const Icon = icon === 'list' ? ChevronDown : Calendar;
  const arrow = typeof icon === 'string' ? <Icon size={22} color={colors.muted} /> : icon;
  // A disabled field opens nothing, so it has no arrow.
  const end = frame.disabled ? undefined : arrow;
  const shown = text || placeholder;
  const restingLabel = useRestingLabel(!shown, end);

  const whole = useRef<View>(null);
  const guide = use(GuideFields);
  // A saved record may hold the placeholder's word, which is no choice.
  const isUnanswered = !frame.disabled && (!text || text === placeholder);
  useEffect(() => {
    if (!isUnanswered || !whole.current) return;
    return guide?.add({view: whole.current});
  }, [isUnanswered, guide]);

  return (
    <View ref={whole} collapsable={false} style={style}>
      <Touch
        accessibilityRole="combobox"
        accessibilityLabel={frame.label}
        accessibilityHint={hintOf(frame)}
        // If the text were missing, Android would still say the former one.
        accessibilityValue={{text: text ?? ''}}
        aria-expanded={false}
        disabled={frame.disabled}
        onPress={() => {
          dismissKeyboard();
          onPress();
        }}
      >
        <FieldFrame {...frame} {...restingLabel} look={look} end={end}>
          {!!shown && (
            <Txt
              size={look.size}
              weight={text ? look.weight : 'regular'}
              tone={text && !frame.disabled ? 'text' : 'muted'}
              style={[styles.text, frame.disabled && !text && locked]}
            >
              {shown}
            </Txt>
          )}
        </FieldFrame>
      </Touch>
      <FieldError text={frame.error} />
    </View>
  );
}

const styles = StyleSheet.create({text: {paddingVertical: 5}});
