import type {Ref} from 'react';
import {Text, type TextProps} from 'react-native';
import {type Tone, useSkin, type Weight} from './skin';

interface SpanProps extends TextProps {
  /** 12, 14, 16, 18 or 20, unless a design asks for another. The system enlarges it, so don't use `scaleFont`. */
  size?: number;
  weight?: Weight;
  tone?: Tone;
  /** A colour that isn't one of the skin's tones. */
  color?: string;
}

export interface TxtProps extends SpanProps {
  ref?: Ref<Text>;
  align?: 'center' | 'right';
  /** Takes the room that is left in its row. */
  fill?: boolean;
}

/** High enough for the marks above and below Hindi letters. */
const lineHeightOf = (size: number) => Math.round(size * 1.4);

export function Txt({
  size = 14,
  weight = 'regular',
  tone = 'text',
  color,
  align,
  fill,
  style,
  ...text
}: TxtProps) {
  const {fonts, colors} = useSkin();
  return (
    <Text
      {...text}
      style={[
        {
          fontFamily: fonts[weight],
          fontSize: size,
          lineHeight: lineHeightOf(size),
          color: color ?? colors[tone],
          textAlign: align,
        },
        fill && {flex: 1},
        style,
      ]}
    />
  );
}

/** A part of a `Txt`. In all that isn't given, it looks like the rest. */
export function Span({size, weight, tone, color, style, ...text}: SpanProps) {
  const {fonts, colors} = useSkin();
  const ink = color ?? (tone && colors[tone]);
  return (
    <Text
      {...text}
      style={[
        !!size && {fontSize: size},
        weight && {fontFamily: fonts[weight]},
        !!ink && {color: ink},
        style,
      ]}
    />
  );
}

/** The title of a screen's section, a card or a sheet. */
export const Heading = (props: TxtProps) => (
  <Txt accessibilityRole="header" size={16} weight="semiBold" {...props} />
);

/** The star after the label of what must be filled in or ticked. A screen reader says "Required" instead. */
export const Star = () => (
  <Span aria-hidden tone="error">
    *
  </Span>
);

/** A label's text and star. Some of the bank's labels end in a star of their own, which is rendered like the others. */
export const starred = (label: string, required?: boolean) => (
  <>
    {label.replace(/\*$/, '').trim()}
    {(required || label.endsWith('*')) && <Star />}
  </>
);
