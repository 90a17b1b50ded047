import {type ReactNode, type RefObject, use, useEffect, useId, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle, View} from 'react-native';
import type {ButtonHandle} from './Button';
import {FieldError} from './FieldError';
import {type FieldBasics, FieldFrame, hintOf, useFieldLook, useRestingLabel} from './FieldFrame';
import {GuideFields} from './Scroll';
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
  /**
   * Pressed by the keyboard's key, and kept in sight along with the field. Never for a field of several lines: some
   * keyboards press its key twice.
   */
  submit?: RefObject<ButtonHandle | null>;
  onFocus?: () => void;
  onBlur?: () => void;
  inputStyle?: StyleProp<TextStyle>;
}

/**
 * Keyboards add a blank behind a suggested address. Nobody sees it, but the address would be refused. In a full field a
 * blank in front stays: if Android has cut a pasted account number for it, the rest may be another person's.
 */
const withoutBlanks = (text: string, maxLength?: number) =>
  text.length === maxLength ? text.trimEnd() : text.trim();

/**
 * A text field. It shows `value`, and filters only the blanks around an address or a number. In a form, the keyboard's
 * key leads to the next text field, or closes the keyboard before a list or date without a choice, unless this field
 * has a use of its own for the key. With `multiline` the key breaks the line, unless `blurOnSubmit` is set: then the
 * text only wraps.
 */
export function Field(props: FieldProps) {
  const {label, required, error, disabled, look: ownLook, style, end, ...rest} = props;
  const {noPaste, caretAtEnd, submit, onFocus, onBlur, inputStyle, ...input} = rest;
  const {colors, fonts} = useSkin();
  const look = useFieldLook(ownLook);
  const [isFocused, setFocused] = useState(false);

  const whole = useRef<View>(null);
  const text = useRef<TextInput>(null);
  const guide = use(GuideFields);
  useEffect(() => {
    if (!isFocused) return;
    guide?.keep(whole.current, submit?.current);
    return () => guide?.keep(null);
  }, [isFocused, guide, submit]);

  const isOpen = !disabled && input.editable !== false;
  // Android draws the keyboard's key once, when the field gets the focus. With `autoFocus` the form can't tell yet
  // which field is the last, but forms that begin so have only this one.
  const [isLast, setLast] = useState(!!input.autoFocus);
  useEffect(() => {
    if (!isOpen || !whole.current) return;
    return guide?.add({view: whole.current, text: {focus: () => text.current?.focus(), setLast}});
  }, [isOpen, guide]);
  const takesWords = !input.keyboardType || input.keyboardType === 'default';
  const breaksLines = input.multiline && !input.blurOnSubmit;
  const hasOwnKey = !!submit || breaksLines || !!input.onSubmitEditing || !!input.returnKeyLabel;
  const leadsOn = !!guide && !hasOwnKey;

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
  // has a hint of its own, or several lines, which would grow with the hint, the rendered label names it instead.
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
          {...(leadsOn && !isLast && {returnKeyType: 'next'})}
          // Otherwise Android would close the keyboard before the next field opens it again, and the page would jump.
          {...((leadsOn || submit) && {submitBehavior: 'submit'})}
          onSubmitEditing={() => {
            if (leadsOn) void guide.goOnFrom(whole.current);
            submit?.current?.press();
          }}
          {...input}
          onChangeText={typed =>
            input.onChangeText?.(takesWords ? typed : withoutBlanks(typed, input.maxLength))
          }
          ref={text}
          placeholder={input.placeholder || (labelId ? undefined : label)}
          placeholderTextColor={input.placeholder ? colors.muted : 'transparent'}
          editable={isOpen}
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
            !!label && !isResting && styles.underLabel,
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
