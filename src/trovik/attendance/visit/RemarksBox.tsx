import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Field} from '@/shared/ui/Field';
import {Column, Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';

const LIMIT = 200;

interface Props {
  /** Returns the text when the box opens. The box then keeps its own copy: typing rerenders the box, not the screen. */
  getText: () => string;
  onChangeText: (text: string) => void;
  subLabel?: string;
  placeholder?: string;
}

export function RemarksBox({getText, onChangeText, subLabel, placeholder}: Props) {
  const [text, setText] = useState(getText);
  const isFull = text.length === LIMIT;
  return (
    <Column gap={4}>
      <Heading>{CommonConst.REMARKES}</Heading>
      {!!subLabel && (
        <Txt size={12} tone="muted">
          {subLabel}
        </Txt>
      )}
      <Field
        accessibilityLabel={CommonConst.REMARKES}
        placeholder={placeholder}
        multiline
        maxLength={LIMIT}
        value={text}
        onChangeText={typed => {
          onChangeText(typed);
          setText(typed);
        }}
        noPaste
        caretAtEnd
        error={isFull}
        look={{shape: 'outlined', fill: COLORS.white, line: COLORS.color_C4C4C4, size: 14}}
        inputStyle={styles.input}
      />
      <Row>
        <Column live fill>
          <Txt size={12} tone="error">
            {isFull && CommonConst.WORD_LIMIT_REACHED}
          </Txt>
        </Column>
        <Txt size={12} tone={isFull ? 'error' : 'muted'}>
          {text.length}/{LIMIT}
        </Txt>
      </Row>
    </Column>
  );
}

const styles = StyleSheet.create({input: {minHeight: 108}});
