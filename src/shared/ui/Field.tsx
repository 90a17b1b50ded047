import {type ReactNode, type Ref, type RefObject, use, useEffect, useId, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle, View} from 'react-native';
import type {ButtonHandle} from './Button';
import {FieldError} from './FieldError';
import {type FieldBasics, FieldFrame, hintOf, useFieldLook, useRestingLabel} from './FieldFrame';
import {KeepInSight} from './Scroll';
import {setCliplBoard} from './setCliplBoard';
import {useSkin} from './skin';
import {TARGET} from './tokens';

type InputProps = Omit<
  TextInputProps,
  'style' | 'value' | 'selection' | 'onFocus' | 'onBlur' | 'onPressIn' | 'onSelectionChange'
>;

export interface FieldProps extends FieldBasics, InputProps {
  value: string;
  /** For what must be typed: wipes the clipboard whenever the field is touched, and keeps autofill away. */
  noPaste?: boolean;
  /** Keeps the caret behind the last character. */
  caretAtEnd?: boolean;
  /** At the right end: an eye, a link, a mark. */
  end?: ReactNode;
  /** The field that the keyboard's key leads to. Missing: the key closes the keyboard. */
  next?: RefObject<FieldHandle | null>;
  /** Pressed by the keyboard's key, and kept in sight along with the field. */
  submit?: RefObject<ButtonHandle | null>;
  onFocus?: () => void;
  onBlur?: () => void;
  inputStyle?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}

/** What the field before needs for its `next`. */
export type FieldHandle = TextInput;

/** A text field. It shows `value`, and filters nothing. */
export function Field(props: FieldProps) {
  const {label, required, error, disabled, look: ownLook, style, end, ...rest} = props;
  const {noPaste, caretAtEnd, next, submit, onFocus, onBlur, inputStyle, ...input} = rest;
  const {colors, fonts} = useSkin();
  const look = useFieldLook(ownLook);
  const [isFocused, setFocused] = useState(false);

  const whole = useRef<View>(null);
  const keep = use(KeepInSight);
  useEffect(() => {
    if (!isFocused) return;
    keep?.(whole.current, submit?.current?.view);
    return () => keep?.(null);
  }, [isFocused, keep, submit]);

  const last = input.value.length;
  // Set anew to bring back a caret that was put elsewhere.
  const [caret, setCaret] = useState({start: last, end: last});
  if (caretAtEnd && caret.end !== last) setCaret({start: last, end: last});

  const wipe = () => {
    if (noPaste) void setCliplBoard();
  };
  const {isResting, onLabelLayout} = useRestingLabel(
    !!label && !isFocused && !input.value && !input.placeholder,
    end,
  );
  const id = useId();
  // Android says a filled field's hint, but no other name. So the label is also set as hint, invisibly. If the field
  // has a hint of its own, or several lines, which would grow with the hint, the drawn label names it instead.
  const labelId = label && (input.placeholder || input.multiline) ? id : undefined;

  return (
    <View ref={whole} collapsable={false} style={style}>
      <FieldFrame
        {...{label, required, error, disabled, look, isResting, onLabelLayout, labelId, isFocused, end}}
      >
        <TextInput
          accessibilityLabel={label}
          accessibilityLabelledBy={labelId && [labelId]}
          accessibilityHint={hintOf({label, required, error})}
          aria-disabled={disabled}
          cursorColor={look.caret}
          selectionColor={look.caret}
          underlineColorAndroid="transparent"
          // Otherwise Android offers to save hidden texts as passwords, even an Aadhaar number.
          autoComplete={noPaste || input.secureTextEntry ? 'off' : undefined}
          {...(next && {returnKeyType: 'next'})}
          {...((next ?? submit) && {submitBehavior: 'submit'})}
          onSubmitEditing={() => {
            next?.current?.focus();
            submit?.current?.press();
          }}
          {...input}
          placeholder={input.placeholder || (labelId ? undefined : label)}
          placeholderTextColor={input.placeholder ? colors.muted : 'transparent'}
          editable={!disabled && input.editable !== false}
          selection={caretAtEnd ? caret : undefined}
          onFocus={() => {
            wipe();
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setFocused(false);
            onBlur?.();
          }}
          onPressIn={wipe}
          onSelectionChange={({nativeEvent}) => {
            wipe();
            if (caretAtEnd && nativeEvent.selection.start !== last) setCaret({start: last, end: last});
          }}
          style={[
            styles.input,
            {
              // A bold placeholder would look like a value.
              fontFamily: fonts[input.value ? look.weight : 'regular'],
              fontSize: look.size,
              color: disabled ? colors.muted : colors.text,
            },
            input.multiline && styles.lines,
            !!label && styles.underLabel,
            inputStyle,
            isResting && StyleSheet.absoluteFill,
          ]}
        />
      </FieldFrame>
      <FieldError text={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: TARGET,
    paddingHorizontal: 0,
    paddingTop: 4,
    paddingBottom: 4,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  lines: {textAlignVertical: 'top'},
  // It reaches up over the label, so that a press there counts too.
  underLabel: {marginTop: -16, paddingTop: 18},
});
