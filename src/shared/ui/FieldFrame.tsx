import {type ReactNode, useState} from 'react';
import {
  type LayoutChangeEvent,
  PixelRatio,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {type FieldLook, useSkin} from './skin';
import {starred, Txt} from './Txt';
import {RADIUS} from './tokens';

/** What all fields take, whether they are typed in or pressed. */
export interface FieldBasics {
  label?: string;
  /** Draws a star behind the label. */
  required?: boolean;
  /** Shown while there is no value. */
  placeholder?: string;
  /** A text is shown under the field; `true` only colours it. */
  error?: string | boolean | null;
  disabled?: boolean;
  /** Where the field differs from the skin's. */
  look?: Partial<FieldLook>;
  /** Of the whole, with its error line. */
  style?: StyleProp<ViewStyle>;
}

interface Props extends Pick<FieldBasics, 'label' | 'required' | 'error' | 'disabled'> {
  look: FieldLook;
  /** The label stands where the value will, until there is one or the field has the focus. */
  isResting: boolean;
  onLabelLayout?: (event: LayoutChangeEvent) => void;
  /** For a field that its label names. Others have their name by themselves, and a screen reader skips the label. */
  labelId?: string;
  isFocused?: boolean;
  end?: ReactNode;
  children: ReactNode;
}

export function useFieldLook(own?: Partial<FieldLook>): FieldLook {
  return {...useSkin().field, ...own};
}

/** More than a resting label's line, and less than two. */
const WRAPPED = 32;

/**
 * Whether the label rests, which it does only in one line: wrapped beside what stands at the field's end, it would pass
 * for a typed text. Once it hasn't fitted it stays above the line, as a countdown at the end goes by itself.
 */
export function useRestingLabel(isEmpty: boolean, end: ReactNode) {
  const [isTight, setTight] = useState(false);
  const isResting = isEmpty && !isTight;
  const fit = ({nativeEvent}: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > WRAPPED * PixelRatio.getFontScale()) setTight(true);
  };
  return {isResting, onLabelLayout: isResting && end ? fit : undefined};
}

/** What a screen reader adds to a field's name: whether it must be filled in, and what is wrong. */
export const hintOf = ({label, required, error}: Pick<FieldBasics, 'label' | 'required' | 'error'>) =>
  [(required || label?.endsWith('*')) && 'Required', error !== true && error].filter(Boolean).join('. ') ||
  undefined;

/** Line or border, and the floating label. */
export function FieldFrame({
  label,
  required,
  error,
  disabled,
  look,
  isResting,
  onLabelLayout,
  labelId,
  isFocused,
  end,
  children,
}: Props) {
  const {colors} = useSkin();
  const signal = error ? colors.error : isFocused ? look.accent : undefined;
  return (
    <View
      style={[
        styles.frame,
        styles[look.shape],
        {backgroundColor: look.fill, borderColor: signal ?? (disabled ? colors.line : look.line)},
        isFocused && look.shape === 'underlined' && styles.thick,
      ]}
    >
      <View style={[styles.texts, !!label && (isResting ? styles.resting : styles.labelled)]}>
        {!!label && (
          <Txt
            nativeID={labelId}
            importantForAccessibility={labelId ? undefined : 'no'}
            size={isResting ? 16 : 12}
            color={signal ?? colors.muted}
            onLayout={onLabelLayout}
            style={disabled && locked}
          >
            {starred(label, required)}
          </Txt>
        )}
        {children}
      </View>
      {end}
    </View>
  );
}

/** Of what a field asks for while it is locked: paler than the placeholder of one that is open. */
export const locked = {opacity: 0.6};

const styles = StyleSheet.create({
  frame: {flexDirection: 'row', alignItems: 'center', gap: 8},
  underlined: {borderBottomWidth: 1, paddingBottom: 1},
  thick: {borderBottomWidth: 2, paddingBottom: 0},
  outlined: {paddingHorizontal: 12, borderWidth: 1, borderRadius: RADIUS.control},
  texts: {flex: 1, minHeight: 56, justifyContent: 'center'},
  resting: {paddingVertical: 4},
  labelled: {paddingTop: 6},
});
