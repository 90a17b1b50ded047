import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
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
  isFocused?: boolean;
  end?: ReactNode;
  children: ReactNode;
}

export function useFieldLook(own?: Partial<FieldLook>): FieldLook {
  return {...useSkin().field, ...own};
}

/** Line or border, and the floating label. */
export function FieldFrame({
  label,
  required,
  error,
  disabled,
  look,
  isResting,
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
          // The field itself is named by it.
          <Txt importantForAccessibility="no" size={isResting ? 16 : 12} color={signal ?? colors.muted}>
            {starred(label, required)}
          </Txt>
        )}
        {children}
      </View>
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flexDirection: 'row', alignItems: 'center', gap: 8},
  underlined: {borderBottomWidth: 1, paddingBottom: 1},
  thick: {borderBottomWidth: 2, paddingBottom: 0},
  outlined: {paddingHorizontal: 12, borderWidth: 1, borderRadius: RADIUS.control},
  texts: {flex: 1, minHeight: 56, justifyContent: 'center'},
  resting: {paddingVertical: 4},
  labelled: {paddingTop: 6},
});
