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

/** The props of all fields, whether the user types into them or presses them. */
export interface FieldBasics {
  label?: string;
  /** Renders a star behind the label. */
  required?: boolean;
  /** Shown while there is no value. */
  placeholder?: string;
  /** A text is shown under the field; `true` only colours it. */
  error?: string | boolean | null;
  disabled?: boolean;
  /** What differs from the skin's field. */
  look?: Partial<FieldLook>;
  /** Style of the whole field, with its error line. */
  style?: StyleProp<ViewStyle>;
}

interface Props extends Pick<FieldBasics, 'label' | 'required' | 'error' | 'disabled'> {
  look: FieldLook;
  /** The label is rendered where the value will be, as the field is empty and has no focus. */
  isResting: boolean;
  onLabelLayout?: (event: LayoutChangeEvent) => void;
  /** Only for a field that is named by its label. Other fields have a name, and a screen reader skips the label. */
  labelId?: string;
  isFocused?: boolean;
  end?: ReactNode;
  children: ReactNode;
}

export function useFieldLook(own?: Partial<FieldLook>): FieldLook {
  return {...useSkin().field, ...own};
}

/** A label higher than this has more than one line. */
const WRAPPED = 32;

/**
 * Whether the label rests: it is rendered where the value will be. It must fit into one line there. Wrapped beside what
 * stands at the field's end, it would look like typed text. If it didn't fit once, it stays above the value: otherwise
 * it would jump when a countdown at the field's end disappears.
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

/** A field's line or border, and its floating label. */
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
  const highlight = error ? colors.error : isFocused ? look.accent : undefined;
  return (
    <View
      style={[
        styles.frame,
        styles[look.shape],
        {backgroundColor: look.fill, borderColor: highlight ?? (disabled ? colors.line : look.line)},
        isFocused && look.shape === 'underlined' && styles.thick,
      ]}
    >
      <View style={[styles.texts, !!label && (isResting ? styles.resting : styles.labelled)]}>
        {!!label && (
          <Txt
            nativeID={labelId}
            importantForAccessibility={labelId ? undefined : 'no'}
            size={isResting ? 16 : 12}
            color={highlight ?? colors.muted}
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

/** For label and placeholder of a locked field: paler than the placeholder of an open one. */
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
