import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Txt, type TxtProps} from '@/shared/ui/Txt';
import type {TextPresets} from './tfTextStyle';

interface Props extends Pick<TxtProps, 'numberOfLines' | 'ellipsizeMode' | 'maxFontSizeMultiplier'> {
  /** The edition's presets. */
  tfTextStyle: TextPresets;
  /** The name of one of them. */
  cssStyle?: string;
  text?: string;
  children?: ReactNode;
  color?: string;
  fontSize?: number;
  isUppercase?: boolean;
  testId?: string;
}

/** A text in the style of a preset. */
export function TFText(props: Props) {
  const {tfTextStyle, cssStyle = '', text, children, color, fontSize, isUppercase, testId, ...lines} = props;
  const preset = tfTextStyle[cssStyle];
  return (
    <Txt
      {...lines}
      testID={testId}
      size={fontSize || preset?.fontSize}
      style={[
        isUppercase && styles.uppercaseText,
        styles.default,
        preset,
        !!color && {color},
        !!fontSize && {fontSize},
      ]}
    >
      {text}
      {children}
    </Txt>
  );
}

const styles = StyleSheet.create({
  default: {textAlignVertical: 'center'},
  uppercaseText: {textTransform: 'uppercase'},
});
